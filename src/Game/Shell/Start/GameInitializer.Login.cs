using Game.Services.Delivery;
using Game.Settings;
using QvApiModels.Auth;
using QvApiModels.Common;
using QvEngine;

namespace Game.Shell.Start;

/// <content>The game server's account, and what has to be known before its data.</content>
public sealed partial class GameInitializer
{
    private async Task ProcessLogin()
    {
        ShowStep(0.4f, "Sys_Msg_Login_Game_Server");
        if (HomeRegion.Value == 0) await ChooseAccount();
        var (isClosed, response, accessToken) = await Answer<(bool, LoginResponse, string)>(done =>
            Game.UserAuth.Login((maintenance, login, token) => done((maintenance, login, token))));
        if (isClosed)
        {
            Game.CDNConfig.SetNoticeExtraInfo(await Answer<MaintenanceExtraInfo>(Game.NetworkHandler.Auth.GetMaintenanceExtraAsync));
            var closed = response.Maintenance!;
            _introScene.SetCheckServer(closed.MessageType, closed.Message, closed.StartDt, closed.EndDt);
            await Stop();
        }

        TakeOver(response, accessToken);
    }

    /// <summary>A player of several regions says which one to go on with, and the game starts again there; a new one gets the server's.</summary>
    private async Task ChooseAccount()
    {
        var answer = await Answer<LoginCharactersResponse>(Game.UserAuth.UserList);
        _accountSelectContent.OnInitialize(answer);
        if (_accountSelectContent.Accounts.Count > 0)
        {
            _accountSelectContent.OnStartContent();
            await Stop();
        }

        HomeRegion.Value = HomeRegion.Of(Game.CDNConfig.GetServerName());
    }

    private static void TakeOver(LoginResponse response, string accessToken)
    {
        var (user, platform) = (Game.DataManager.User, Game.PlatformService);
        user.User = response.User;
        user.AccessToken = accessToken;
        string userId = Text(user.UserId), memberId = Text(user.MemberId);
        platform.SetCrashlyticsIdentifier(memberId);
        platform.SetCrashlyticsInfo(
            Game.BuildConfig.GetInfoType(InfoType.Version), Game.CDNConfig.GetServerDesc(), userId, response.User!.Nickname ?? "", response.User.Level);
        platform.InitializeVeskEvent(user.MemberId, user.UserId);
        platform.SetAdMobServerSideVerificationData(userId, memberId);
        platform.InitializeAdMobUnitId();
        _ = platform.AskForSponsor(userId);
        if (response.Maintenance != null) Game.MaintenanceManager.SetTime(response.Maintenance);
        Game.DataManager.Maintenance.Initialize(response.ServiceMaintenances);

        static string Text(long id) => id.ToString(System.Globalization.CultureInfo.InvariantCulture);
    }

    private Task ProcessIAPPrice() => Answer(Game.PlatformService.GetAllPriceLocalization);

    private void ProcessGameSetting()
    {
        ShowStep(0.6f, "Sys_Msg_Initialize_User_Info");
        Game.PlatformService.SetAdvertisePolicyAfterPlatformLogin();
        Game.DataManager.SortDropdown.OnInitialize();
    }

    /// <summary>One can play without the chat.</summary>
    private async Task ProcessChatInitialize()
    {
        Log.Info("Initialize Chatting");
        try
        {
            await Game.ChatManager.OnReInitializeAsync(null).WaitAsync(Lifetime);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            Log.Warning($"ProcessChatInitialize : message = {fault.Message}");
        }

        Log.Info("Complete Chatting Initialize");
    }
}
