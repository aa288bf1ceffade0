using System.Collections.Frozen;
using System.Reflection;
using QvApiModels.ErrorCodes;

namespace Game.Ui;

/// <content>The names of the server's result codes, which are the keys of their texts.</content>
public static partial class UIUtils
{
    /// <summary>Some codes have several names, of which the first counts.</summary>
    private static readonly Lazy<FrozenDictionary<int, string>> ErrorCodes = new(static () =>
        typeof(QvErrorCode).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Select(static field => (Code: (int)field.GetRawConstantValue()!, field.Name))
            .Where(static one => one.Code != -1)
            .DistinctBy(static one => one.Code)
            .ToFrozenDictionary(static one => one.Code, static one => one.Name));

    /// <summary>Empty for an unknown code.</summary>
    public static string GetErrorCodeString(int code) => ErrorCodes.Value.GetValueOrDefault(code, "");

    /// <summary>-1 for an unknown name.</summary>
    public static int GetErrorCodeInt(string name) => ErrorCodes.Value.FirstOrDefault(one => one.Value == name, new(-1, "")).Key;
}
