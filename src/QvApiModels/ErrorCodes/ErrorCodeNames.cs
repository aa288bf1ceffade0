using System.Reflection;

namespace QvApiModels.ErrorCodes;

/// <summary>From a result code to its name, which is the key of its text, and back.</summary>
public static class ErrorCodeNames
{
    private static readonly Dictionary<int, string> Names = [];
    private static readonly Dictionary<string, int> Codes = [];

    static ErrorCodeNames()
    {
        // Reflection promises no order, but tokens are handed out in the order of declaration.
        foreach (FieldInfo field in typeof(QvErrorCode).GetFields().OrderBy(field => field.MetadataToken))
        {
            int code = (int)field.GetRawConstantValue()!;
            Names.TryAdd(code, field.Name);
            Codes.Add(field.Name, code);
        }
    }

    /// <summary>The first name of the code; empty when it has none.</summary>
    public static string NameOf(int code) => Names.GetValueOrDefault(code, "");

    /// <summary>Two services can share a code. This is the name that one of them gives it, by how its names begin, or else the first. Of several it is the newest.</summary>
    public static string NameOf(int code, string service) =>
        Codes.LastOrDefault(name => name.Value == code && name.Key.StartsWith(service, StringComparison.Ordinal)).Key ?? NameOf(code);

    /// <summary>-1 for an unknown name.</summary>
    public static int CodeOf(string name) => Codes.GetValueOrDefault(name, -1);
}
