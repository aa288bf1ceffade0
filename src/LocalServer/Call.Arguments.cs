using System.Globalization;
using Microsoft.AspNetCore.Http;
using QvApiModels.ErrorCodes;

namespace LocalServer;

/// <content>The arguments in a request's address. One that is missing or of the wrong kind refuses the request.</content>
internal sealed partial class Call
{
    public IReadOnlyList<string> PathArguments { get; set; } = [];

    public IQueryCollection QueryPairs { get; set; } = QueryCollection.Empty;

    /// <summary>What stands at "{index}" of the path: a number, a flag, a text or a member of an enumeration; nullable if it may be empty.</summary>
    public T Path<T>(int index) => Read<T>(PathArguments[index], $"path argument {index}");

    /// <summary>The value of a query pair, of the same kinds as <see cref="Path{T}"/>. A missing text is empty.</summary>
    public T Query<T>(string name) => Read<T>(QueryPairs[name].ToString(), name);

    private static T Read<T>(string text, string name)
    {
        Type? inner = Nullable.GetUnderlyingType(typeof(T));
        if (inner != null && text == "") return default!;
        return Convert(inner ?? typeof(T), text) is T value ? value : throw new Refusal(QvErrorCode.EC_INVALID_REQUEST, $"{name} is missing or wrong.");
    }

    private static object? Convert(Type type, string text)
    {
        if (type == typeof(string)) return text;
        if (type == typeof(bool)) return bool.TryParse(text, out bool flag) ? flag : null;
        if (type == typeof(int)) return int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int small) ? small : null;
        if (type == typeof(long)) return long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long large) ? large : null;
        if (type.IsEnum) return Enum.TryParse(type, text, ignoreCase: true, out object? member) && Enum.IsDefined(type, member) ? member : null;
        throw new NotSupportedException($"An address cannot carry a {type.Name}.");
    }
}
