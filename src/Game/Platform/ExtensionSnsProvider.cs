/*
 * Translates each sign-in provider into its type text, its display name and the preference key
 * under which its CID is stored. Each is a separate switch whose last case stands for the guest,
 * so a new provider needs a case in all of them or it is treated as one.
 */
using Game.Services.Texts;
using QvEngine.Storage;

namespace Game.Platform;

/// <summary>The fixed texts of each provider. An unknown one counts as a guest.</summary>
public static class ExtensionSnsProvider
{
    public static string GetTypeString(this SnsProvider type) => type switch
    {
        SnsProvider.GooglePlayGame => "PLAYGAME",
        SnsProvider.GameCenter => "GAMECENTER",
        SnsProvider.Facebook => "FB",
        SnsProvider.SigninWithApple => "APPLE",
        _ => "GUEST",
    };

    /// <summary>
    /// Reverses GetTypeString, so the two must change together. Case matters: "FB" gives Facebook,
    /// "fb" gives Guest.
    /// </summary>
    public static SnsProvider FromTypeString(string type) => type switch
    {
        "PLAYGAME" => SnsProvider.GooglePlayGame,
        "GAMECENTER" => SnsProvider.GameCenter,
        "FB" => SnsProvider.Facebook,
        "APPLE" => SnsProvider.SigninWithApple,
        _ => SnsProvider.Guest,
    };

    /// <summary>The provider's name in the player's language.</summary>
    public static string GetName(this SnsProvider type) => LocalText.GetSystemString(type switch
    {
        SnsProvider.GooglePlayGame => "SetUp_User_Account_Google",
        SnsProvider.GameCenter => "SetUp_User_Account_GameCenter",
        SnsProvider.Facebook => "SetUp_User_Account_Facebook",
        SnsProvider.SigninWithApple => "SetUp_User_Account_Apple",
        _ => "SetUp_User_Account_Guest",
    });

    public static string GetSnsCID(this SnsProvider type) => Preferences.GetString(KeyOf(type));

    /// <summary>
    /// A provider without a case in KeyOf writes to the guest's key and replaces what is stored
    /// there.
    /// </summary>
    public static void SetSnsCID(this SnsProvider type, string cid) => Preferences.SetString(KeyOf(type), cid);

    /// <summary>Two providers exist on another platform only; the message says so.</summary>
    public static bool IsConnectEnable(this SnsProvider type, out string message)
    {
        bool isElsewhere = type is SnsProvider.GameCenter or SnsProvider.SigninWithApple;
        // The message is fixed Korean text, not looked up by language as in GetName, and is empty
        // when connecting is allowed.
        message = isElsewhere ? "iOS 에서만 가능합니다." : "";
        return !isElsewhere;
    }

    private static string KeyOf(SnsProvider type) => type switch
    {
        SnsProvider.GooglePlayGame => SnsCIDKey.PlaygameCID,
        SnsProvider.GameCenter => SnsCIDKey.GamegenterCID,
        SnsProvider.Facebook => SnsCIDKey.FacebookCID,
        SnsProvider.SigninWithApple => SnsCIDKey.AppleCID,
        _ => SnsCIDKey.GuestCID,
    };
}
