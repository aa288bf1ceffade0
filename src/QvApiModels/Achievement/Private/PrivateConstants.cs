namespace QvApiModels.Achievement.Private;

/// <summary>The names under which one service asks another for parts of a profile.</summary>
public static class PrivateConstants
{
    public const string FIELD_KEY_INSIGNIA = "insignia";
    public const string FIELD_KEY_TYPE_TO_USER_LOG = "typeToUserLog";
}
