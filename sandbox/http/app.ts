/*
 * Assembles the routes into one app and turns failures into JSON error bodies. Hono runs handlers
 * in the order they were registered, so that order decides which checks a request meets.
 */
import { gatewayRoutes, openGatewayRoutes, outsideRoutes } from '../routes/all.ts';
import { createRoutes } from './context.ts';
import { errorBody, jsonResponse, Refusal } from './errors.ts';
import { requireCart, requireCommonHeaders, requireToken } from './guards.ts';
import { withoutVersion } from './record.ts';

const gateway = createRoutes().use(requireCommonHeaders);
for (const routes of openGatewayRoutes) gateway.route('/', routes);
// Registered after the open routes, which answer before this check is reached, and before the
// routes that need a token.
gateway.use(requireToken).use('/cart/*', requireCart);
for (const routes of gatewayRoutes) gateway.route('/', routes);

/**
 * Mounting takes the routes registered so far, so the gateway must be complete by now.
 */
export const app = createRoutes().route('/v1', gateway).route('/v2', gateway);
for (const routes of outsideRoutes) app.route('/', routes);

app.notFound((c) => {
  const path = withoutVersion(c.req.path);
  const route = `${c.req.method} ${path}`;
  c.env.world.unknownRoutes.push(route);
  const fields = { error_code: 'ERROR_UNKNOWN_ROUTE', message: `No route for ${route}` };
  return jsonResponse(404, errorBody(404, path, fields));
});

app.onError((error, c) => {
  const path = withoutVersion(c.req.path);
  if (error instanceof Refusal) {
    return jsonResponse(error.status, errorBody(error.status, path, error.fields));
  }
  c.env.world.crashes.push(error);
  c.env.world.log(error.stack ?? error.message);
  return jsonResponse(500, errorBody(500, path, { message: error.message }));
});
