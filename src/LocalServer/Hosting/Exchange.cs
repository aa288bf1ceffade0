using System.Security.Cryptography;
using System.Text.Json;
using LocalServer.Auth;
using LocalServer.Storage;
using Microsoft.AspNetCore.Http;
using QvApiModels;
using QvApiModels.ErrorCodes;
using QvApiModels.Json;

namespace LocalServer.Hosting;

/// <summary>One request to the game from its bytes to those of its answer: checksum, session, transaction id, rule, envelope.</summary>
internal static class Exchange
{
    private const string Bearer = "Bearer ";
    private const string TransactionPair = "transactionId";
    private const int MaxTransactionIdLength = 128;

    public static async Task Answer(HttpContext context, Realm realm, Route route, string[] arguments)
    {
        byte[] envelope;
        try
        {
            object body = ReadRecord(route, await ReadBytes(context.Request));
            envelope = realm.Run(call => Answer(call, context.Request, route, arguments, body));
        }
        catch (Refusal refusal)
        {
            if (refusal.Code == QvErrorCode.EG_BAD_HTTP_REQUEST) context.Response.StatusCode = StatusCodes.Status400BadRequest;
            envelope = Failure(refusal.Code, refusal.Message, traceId: null);
        }
        catch (Exception fault) when (!context.RequestAborted.IsCancellationRequested)
        {
            string traceId = Guid.NewGuid().ToString("N");
            realm.Options.LogError($"{route.Name} failed, trace {traceId}: {fault}");
            context.Response.StatusCode = StatusCodes.Status500InternalServerError;
            envelope = Failure(QvErrorCode.EC_GENERAL, "The server could not answer.", traceId);
        }

        context.Response.ContentType = "application/json";
        context.Response.ContentLength = envelope.Length;
        await context.Response.BodyWriter.WriteAsync(envelope);
    }

    private static async ValueTask<byte[]> ReadBytes(HttpRequest request)
    {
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
        Refusal.If(checksum != null && checksum != Convert.ToBase64String(MD5.HashData(body)), QvErrorCode.EG_BAD_HTTP_REQUEST, "The body is damaged.");
        return body;
    }

    private static object ReadRecord(Route route, byte[] json)
    {
        try
        {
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
        if (!route.NeedsSession) return route.Answer(call, body);

        string authorization = request.Headers.Authorization.ToString();
        Sessions.Resume(call, authorization.StartsWith(Bearer, StringComparison.Ordinal) ? authorization[Bearer.Length..] : "");
        if (TransactionIdOf(call, route, body) is not { } transactionId) return route.Answer(call, body);

        if (call.Realm.Database.ReadAnswer(call.Player.Id, route.Name, transactionId) is { } first) return first;
        byte[] envelope = route.Answer(call, body);
        call.Changes.Answer = new KeptAnswer(call.Player.Id, route.Name, transactionId, call.NowMs, envelope);
        return envelope;
    }

    private static string? TransactionIdOf(Call call, Route route, object body)
    {
        string? id;
        if (body is ITransactional transactional) id = transactional.TransactionId;
        else if (route.Endpoint.Query.Contains(TransactionPair)) id = call.Query<string>(TransactionPair);
        else return null;
        Refusal.Unless(id?.Length is > 0 and <= MaxTransactionIdLength, QvErrorCode.EC_INVALID_REQUEST, "The transaction id is missing or too long.");
        return id;
    }

    private static byte[] Failure(int code, string message, string? traceId) =>
        JsonSerializer.SerializeToUtf8Bytes(new QvResponse { ResultCode = code, ErrorMessage = message, TraceId = traceId }, WireJson.Options);
}
