/*
 * Carries a matched request through to its written response. The outer Answer reads and parses the
 * body, runs the inner Answer inside realm.Run and turns whatever is thrown into a failure
 * envelope, so success and failure leave by the same last lines. The inner Answer resumes the
 * session, checks that the content is unlocked and looks for a kept answer before it lets the
 * route's rule run. Answers are kept under every action id of the request, which lets a repeat get
 * the same bytes without acting twice.
 */
using LocalServer.Campaign;
using System.Security.Cryptography;
using System.Text.Json;
using LocalServer.Auth;
using LocalServer.Storage;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Primitives;
using QvApiModels;
using QvApiModels.ErrorCodes;
using QvApiModels.Json;
using Endpoint = QvApiModels.Endpoints.Endpoint;

namespace LocalServer.Hosting;

/// <summary>One request to the game from its bytes to those of its answer: checksum, session, action id, rule, envelope.</summary>
internal static class Exchange
{
    private const string Bearer = "Bearer ";
    private const int MaxActionIdLength = 128;

    public static async Task Answer(HttpContext context, Realm realm, Route route, string[] arguments)
    {
        byte[] envelope;
        try
        {
            // The body is read and parsed in full before realm.Run, so neither a slow upload nor a
            // malformed record reaches the rule.
            object body = ReadRecord(route, await ReadBytes(context.Request));
            envelope = realm.Run(call => Answer(call, context.Request, route, arguments, body));
        }
        catch (Refusal refusal)
        {
            // Other refusals keep the default status 200, and the client learns of them from the
            // result code in the envelope.
            if (refusal.Code == QvErrorCode.EG_BAD_HTTP_REQUEST) context.Response.StatusCode = StatusCodes.Status400BadRequest;
            envelope = Failure(refusal.Code, refusal.Message, traceId: null);
        }
        catch (Exception fault) when (!context.RequestAborted.IsCancellationRequested)
        {
            string traceId = Guid.NewGuid().ToString("N");
            // The client gets a general message and the trace id; the details stand only in the
            // log, under the same id.
            realm.Options.LogError($"{route.Name} failed, trace {traceId}: {fault}");
            context.Response.StatusCode = StatusCodes.Status500InternalServerError;
            int code = SaveObstacles.Of(fault) switch
            {
                SaveObstacle.DiskFull => QvErrorCode.EC_DISK_FULL,
                SaveObstacle.NewerGame => QvErrorCode.ECA_INVALID_APP_VERSION,
                _ => QvErrorCode.EC_GENERAL,
            };
            envelope = Failure(code, "The server could not answer.", traceId);
        }

        context.Response.ContentType = "application/json";
        context.Response.ContentLength = envelope.Length;
        await context.Response.BodyWriter.WriteAsync(envelope);
    }

    private static async ValueTask<byte[]> ReadBytes(HttpRequest request)
    {
        // A null ContentLength, as with a chunked body, does not count as empty: such a body is
        // read below.
        if (request.Method is "GET" or "DELETE" || request.ContentLength == 0) return [];
        using var bytes = new MemoryStream();
        try
        {
            await request.Body.CopyToAsync(bytes);
        }
        catch (BadHttpRequestException)
        {
            throw new Refusal(QvErrorCode.EG_BAD_HTTP_REQUEST, "The body is too long or broke off.");
        }

        byte[] body = bytes.ToArray();
        string? checksum = request.Headers.ContentMD5;
        // The header holds the MD5 of the raw bytes in Base64. Without the header the check is
        // left out.
        Refusal.If(checksum != null && checksum != Convert.ToBase64String(MD5.HashData(body)), QvErrorCode.EG_BAD_HTTP_REQUEST, "The body is damaged.");
        return body;
    }

    private static object ReadRecord(Route route, byte[] json)
    {
        try
        {
            // A body that parses to null is refused just like one that does not parse.
            return route.ReadBody(json) ?? throw new JsonException();
        }
        catch (JsonException)
        {
            throw new Refusal(QvErrorCode.EC_INVALID_REQUEST, "The body is not what this endpoint takes.");
        }
    }

    private static byte[] Answer(Call call, HttpRequest request, Route route, string[] arguments, object body)
    {
        call.PathArguments = arguments;
        if (request.QueryString.HasValue) call.QueryPairs = request.Query;
        // Routes without a session end here: they have no unlock check and keep no answers for
        // repeats.
        if (!route.NeedsSession) return route.Answer(call, body);

        string authorization = request.Headers.Authorization.ToString();
        Sessions.Resume(call, authorization.StartsWith(Bearer, StringComparison.Ordinal) ? authorization[Bearer.Length..] : "");
        if (route.Contents is { } contents) UnlockFeature.Demand(call.Player, contents);
        string[] actionIds = ActionIdsOf(call, request, route, body);
        // One known id is enough. If a request came with transaction id A and header X, both were
        // kept, so a repeat with A and a new header Y still finds the first answer.
        foreach (string id in actionIds)
            if (call.Realm.Database.ReadAnswer(call.Player.Id, route.Name, id) is { } first) return first;

        byte[] envelope = route.Answer(call, body);
        // Reached only if the rule did not throw. A refused action leaves no kept answer, so the
        // same id may be tried again.
        foreach (string id in actionIds) call.Changes.Answers.Add(new KeptAnswer(call.Player.Id, route.Name, id, call.NowMs, envelope));
        return envelope;
    }

    /// <summary>A repeat is known by the header of the client's transport or by the transaction id of the request: either may be made anew for it.</summary>
    private static string[] ActionIdsOf(Call call, HttpRequest request, Route route, object body)
    {
        var ids = new List<string?>();
        if (body is ITransactional transactional) ids.Add(transactional.TransactionId);
        else if (route.Endpoint.Query.Contains(Endpoint.TransactionPair)) ids.Add(call.Query<string>(Endpoint.TransactionPair));
        // An absent header adds nothing, while one that is present but empty is added and fails
        // the length check.
        if (route.Endpoint.Acts && request.Headers.TryGetValue(Endpoint.ActionHeader, out StringValues header)) ids.Add(header.ToString());
        // A null id has no length and fails the pattern too. A request that needs no id has an
        // empty list, which passes.
        Refusal.Unless(ids.TrueForAll(id => id?.Length is > 0 and <= MaxActionIdLength), QvErrorCode.EC_INVALID_REQUEST, "The transaction id is missing or too long.");
        // The same id in both places would otherwise be kept twice for one answer.
        return [.. ids.Distinct()!];
    }

    private static byte[] Failure(int code, string message, string? traceId) =>
        JsonSerializer.SerializeToUtf8Bytes(new QvResponse { ResultCode = code, ErrorMessage = message, TraceId = traceId }, WireJson.Options);
}
