using QvApiModels.ErrorCodes;

namespace Game.Ui;

/// <content>The names of the server's result codes, which are the keys of their texts.</content>
public static partial class UIUtils
{
    /// <inheritdoc cref="ErrorCodeNames.NameOf(int)"/>
    public static string GetErrorCodeString(int code) => ErrorCodeNames.NameOf(code);

    /// <inheritdoc cref="ErrorCodeNames.CodeOf"/>
    public static int GetErrorCodeInt(string name) => ErrorCodeNames.CodeOf(name);
}
