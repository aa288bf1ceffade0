using System.Net.Http.Headers;
using System.Text;
using System.Text.Json.Nodes;
using QvSdk.Tamo.Extensions;

namespace QvSdk.Tamo.Http;

/// <summary>Builds plain HTTP requests to hosts other than the game server. Entries of a form that fill a "{name}" in the address are removed from it.</summary>
public static class TamoHttp
{
    private const string FormType = "application/x-www-form-urlencoded";

    public static TamoHttpClient Get(string url, IDictionary<string, object?>? formData = null) => new(HttpMethod.Get, WithQuery(url, formData), Body("", FormType));

    public static TamoHttpClient Delete(string url, IDictionary<string, object?>? formData = null) => new(HttpMethod.Delete, WithQuery(url, formData), null);

    public static TamoHttpClient Post(string url, IDictionary<string, object?>? formData = null)
    {
        url = TamoHttpUtil.ConvertFormatForPath(url, formData);
        string form = formData?.Where(entry => entry.Value != null).ToQueryString() ?? "";
        return new TamoHttpClient(HttpMethod.Post, url, Body(form.Length > 0 ? form : "dummy=dummy", FormType));
    }

    public static TamoHttpClient PostJson(string url, string? jsonBody) => Method("POST", url, jsonBody);

    public static TamoHttpClient Put(string url, string? jsonBody) => Method("PUT", url, jsonBody);

    public static TamoHttpClient Patch(string url, string? jsonBody) => Method("PATCH", url, jsonBody);

    public static TamoHttpClient Method(string method, string url, string? jsonBody) => new(HttpMethod.Parse(method), url, Body(jsonBody ?? "", "application/json"));

    private static string WithQuery(string url, IDictionary<string, object?>? formData)
    {
        if (formData.IsEmpty())
        {
            return url;
        }

        url = TamoHttpUtil.ConvertFormatForPath(url, formData);
        return url + (url.Contains('?') ? '&' : '?') + formData.ToQueryString();
    }

    private static ByteArrayContent Body(string text, string type) => new(Encoding.UTF8.GetBytes(text)) { Headers = { ContentType = new MediaTypeHeaderValue(type) } };

    /// <summary>An answer with a status below 400.</summary>
    public sealed class Response : TamoBaseResult
    {
        public long ResponseCode { get; init; }
        public Dictionary<string, string> Headers { get; init; } = [];
        public string Text { get; init; } = "";

        /// <summary>The body when it is not text.</summary>
        public byte[]? Data { get; init; }

        public T? ToObject<T>() => Text.FromJson<T>();

        public JsonNode? ToJToken() => JsonNode.Parse(Text);
    }
}
