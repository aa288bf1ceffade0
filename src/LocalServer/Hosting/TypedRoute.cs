/*
 * Binds an endpoint's record types to its rule, so that Exchange can treat all routes alike as
 * objects and bytes.
 */
using System.Text.Json;
using QvApiModels;
using QvApiModels.Endpoints;
using QvApiModels.Json;

namespace LocalServer.Hosting;

/// <summary>A route that knows its records.</summary>
internal sealed class TypedRoute<TBody, TAnswer>(Endpoint<TBody, TAnswer> endpoint, Func<Call, TBody, TAnswer> rule) : Route(endpoint)
{
    /// <summary>
    /// An endpoint without a record skips the parser, which would throw on the empty bytes that a
    /// GET brings.
    /// </summary>
    public override object? ReadBody(ReadOnlySpan<byte> json) =>
        typeof(TBody) == typeof(Nothing) ? default(Nothing) : JsonSerializer.Deserialize<TBody>(json, WireJson.Options);

    public override byte[] Answer(Call call, object? body)
    {
        // A refusal from the rule passes through here unwrapped; Exchange makes its envelope.
        TAnswer value = rule(call, (TBody)body!);
        return typeof(TAnswer) == typeof(Nothing)
            ? JsonSerializer.SerializeToUtf8Bytes(new QvResponse(), WireJson.Options)
            : JsonSerializer.SerializeToUtf8Bytes(new QvResponse<TAnswer> { Value = value }, WireJson.Options);
    }
}
