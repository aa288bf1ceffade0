using Game.Services.Network;
using QvEngine.Storage;

namespace Game.Platform;

/// <content>What is remembered of the sign-in from one start to the next.</content>
public sealed partial class PlatformService
{
    /// <summary>The game server's id of the player who signed in last; empty after signing out. It is saved at once, together with its server.</summary>
    public string UserId
    {
        get => Recall(PrefKey.UserID);
        set
        {
            Preferences.SetString(PrefKey.Here(PrefKey.UserID), value);
            if (value != "") ConnectedServer = Host.ServerName;
            Preferences.Save();
        }
    }

    public bool IsExistUserId => UserId != "";

    /// <summary>Whether the player who signed in last has no name yet, and so hardly anything to come back to. A visit elsewhere says nothing of home.</summary>
    public bool IsNameless
    {
        get => Preferences.GetString(PrefKey.Here(PrefKey.NamelessAt)) == Place;
        set => Preferences.SetString(PrefKey.Here(PrefKey.NamelessAt), value ? Place : "");
    }

    /// <summary>The type text of the provider of the last sign-in.</summary>
    public string SnsProviderType
    {
        get
        {
            if (Recall(PrefKey.SnsProvider) == "") SnsProviderType = SnsProvider.Guest.GetTypeString();
            return Recall(PrefKey.SnsProvider);
        }
        set => Preferences.SetString(PrefKey.Here(PrefKey.SnsProvider), value);
    }

    /// <summary>"True" or "False": whether the player accepted the terms.</summary>
    public string AgreePolicy
    {
        get => Preferences.GetString(PrefKey.AgreePolicy);
        set => Preferences.SetString(PrefKey.AgreePolicy, value);
    }

    /// <summary>The server to which <see cref="UserId"/> belongs.</summary>
    public string ConnectedServer
    {
        get => Recall(PrefKey.ConnectedServer);
        set => Preferences.SetString(PrefKey.Here(PrefKey.ConnectedServer), value);
    }

    /// <summary>When this player's daily visit was last reported, in Unix milliseconds.</summary>
    public string SendLoginDate
    {
        get => Preferences.GetString(PrefKey.SendLoginDate + UserId);
        set => Preferences.SetString(PrefKey.SendLoginDate + UserId, value);
    }

    /// <summary>The regional server that this device plays on.</summary>
    public string SelectLiveServer
    {
        get => Preferences.GetString(PrefKey.SelectLiveServer);
        set => Preferences.SetString(PrefKey.SelectLiveServer, value);
    }

    /// <summary>"login" while an Apple account leads to the member.</summary>
    public string SnsSigninWithApple
    {
        get => Preferences.GetString(PrefKey.SigninWithApple);
        set => Preferences.SetString(PrefKey.SigninWithApple, value);
    }

    /// <summary>Older files have one key for all places, whose value tells which of them it is about.</summary>
    private static string Place => ServerLink.Stranger ?? "home";

    public bool CheckSameConnectedServer() => ConnectedServer != "" && Host.IsSameServer(ConnectedServer);

    /// <summary>Other features save their own keys with it.</summary>
    public void SavePrefs() => Preferences.Save();

    /// <summary>Whoever comes to a server for the first time is who they are at home.</summary>
    private static string Recall(string key) => Preferences.GetString(PrefKey.Here(key), Preferences.GetString(key));
}
