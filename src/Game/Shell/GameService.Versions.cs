using Game.Services;
using Game.Services.Delivery;
using Game.Services.Network;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Platform;

namespace Game.Shell;

/// <content>What the start asks of the content host: where everything is, whether this build may still play, and the tables.</content>
public sealed partial class GameService
{
    /// <summary>
    /// Loads the application configuration and the notices of closed times. False: the start ends here, and the player has a message whose
    /// only way out starts the game again.
    /// </summary>
    public async Task<bool> ProcessLoadCDN()
    {
        try
        {
            await CDNConfig.ProcessLoadCDN(await ConfigurationUrl(), false, Lifetime);
        }
        catch (Exception fault)
        {
            // The message names the file or folder that is in the way. The stack would only hide it.
            Log.Error($"Application configuration: {(fault is IOException ? fault.Message : fault.ToString())}");
            PopupManager.OpenSystemPopupOnTop(LocalText.GetSystemString(ServerLink.Obstacle ?? "SYS_MSG_NETWORK_UNABLE"), () =>
            {
                ServerLink.TryAgain();
                Restart();
            });
            return false;
        }

        try
        {
            await CDNConfig.ProcessLoadNotice(Lifetime);
        }
        catch (Exception fault)
        {
            // Then the game counts as open; a server that is closed says so at the login.
            Log.Error("Notices of closed times", fault);
        }

        return true;
    }

    /// <summary>Looks for an update that came out while the game runs, and offers it. False also when nobody knows.</summary>
    public async Task<bool> CheckUpdate()
    {
        try
        {
            await CDNConfig.ProcessLoadCDN(await ConfigurationUrl(), true, Lifetime);
        }
        catch (Exception fault)
        {
            Log.Error($"Nobody knows of an update: {fault.Message}");
            return false;
        }

        return CheckUpdateVersion(true, null);
    }

    /// <summary>Whether there is a newer version than this build. The start goes on at once only when there is none.</summary>
    /// <param name="showPopup">Tells the player.</param>
    /// <param name="done">Runs when an update was on offer and the player prefers to play. An update that is due lets nobody past.</param>
    public bool CheckUpdateVersion(bool showPopup, Action? done)
    {
        var build = CDNConfig.BuildInfo;
        if (build.EnablePlay && !build.WeakEnablePlay) return false;
        if (!showPopup) return true;
        if (build.EnablePlay) PopupManager.OpenMessagePopup_YesNo(LocalText.GetSystemString("SYS_MSG_DO_CLIENT_UPDATA"), ClientUpdateProcess, done);
        else PopupManager.OpenMessagePopup(LocalText.GetSystemString("SYS_MSG_NEED_CLIENT_UPDATA"), ClientUpdateProcess);
        return true;
    }

    /// <summary>Loads all tables. False: the start ends here, and the player has a message whose only way out starts the game again.</summary>
    public async Task<bool> ProcessLoadMetaTable()
    {
        try
        {
            await MetaTableManager.LoadAsync(1);
            return true;
        }
        catch (Exception)
        {
            // The tables' manager has told the log and the player.
            return false;
        }
    }

    /// <summary>Opens the game's page in its store, and makes room for the new version. Without such a page the old one cannot be played either.</summary>
    public void ClientUpdateProcess()
    {
        if (CDNConfig.GetAppInfo() is { } app)
        {
            Log.Info($"ClientUpdateProcess GameClientURL : {app.URL}");
            Browser.OpenPage(app.URL);
        }

        CallLater(1, Util.ApplicationQuit);
    }

    /// <summary>A build may name its configuration; the others find it on the server with which the program was started.</summary>
    private async Task<string> ConfigurationUrl()
    {
        string url = BuildConfig.GetInfoType(InfoType.CDNUrl);
        return url.Length > 0 || BuildConfig.IsLocalCDN ? url : await ServerLink.ConfigurationUrl();
    }
}
