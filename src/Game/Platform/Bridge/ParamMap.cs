using System.Globalization;

namespace Game.Platform.Bridge;

/// <summary>The parameters of a request in their order. What is not set, an empty text too, leaves no pair.</summary>
internal sealed class ParamMap : Dictionary<string, string>
{
    public ParamMap Text(string key, string? value)
    {
        if (!string.IsNullOrEmpty(value)) Add(key, value);
        return this;
    }

    public ParamMap YesNo(string key, bool? value) => value is { } set ? Text(key, set ? nameof(Constants.YN.Y) : nameof(Constants.YN.N)) : this;

    public ParamMap TrueFalse(string key, bool? value) => Text(key, value?.ToString());

    public ParamMap Number(string key, long? value) => Text(key, value?.ToString(CultureInfo.InvariantCulture));

    public ParamMap Name<T>(string key, T? value) where T : struct, Enum => Text(key, value?.ToString());
}
