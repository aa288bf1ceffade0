using Game.Features.Chat;
using Game.Features.FleaMarkets;
using Game.Ui;
using QvEngine.Routines;

namespace Game.Lobby;

/// <content>The five places of the lobby.</content>
public sealed partial class LobbyScene
{
    /// <summary>What the guild's battles have brought is seen before everything else that opens by itself.</summary>
    private Task _guildResults = Task.CompletedTask;

    /// <param name="isCheckNextActionInLobby">Whether results of the guild are looked for, which wait to be seen.</param>
    /// <param name="done">When the player is there.</param>
    public void OnSelectTerritory(bool isCheckNextActionInLobby, Action? done)
    {
        if (isCheckNextActionInLobby) LookForGuildResults();
        Territory.OnStartContent();
        _sceneView.OpenLobbyBottomContent(LobbyBottomContentType.Territory);
        done?.Invoke();
    }

    /// <inheritdoc cref="OnSelectTerritory"/>
    public void OnSelectOutside(bool isCheckNextActionInLobby)
    {
        if (isCheckNextActionInLobby) LookForGuildResults();
        Outside.IsCheckContentProgress = isCheckNextActionInLobby;
        Outside.OnStartContent();
        _sceneView.OpenLobbyBottomContent(LobbyBottomContentType.Outside);
    }

    /// <inheritdoc cref="OnSelectTerritory"/>
    public void OnSelectCampaign(bool isCheckNextActionInLobby)
    {
        if (isCheckNextActionInLobby) LookForGuildResults();
        NetworkHandler.InBackground(() =>
        {
            Campaign.OnStartContent();
            ContentBase.OfScene<FleaMarketContent>().OnStartContent();
        });
        _sceneView.OpenLobbyBottomContent(LobbyBottomContentType.Campaign);
    }

    public void OnSelectHeroes() => _ = Enter(async () =>
    {
        await Heroes.OnStartContentAsync();
        _sceneView.OpenLobbyBottomContent(LobbyBottomContentType.Heroes);
    });

    public void OnSelectCommunity() => _ = Enter(async () =>
    {
        await ContentBase.OfScene<CommunityContent>().InitializeGlobalAsync();
        _sceneView.OpenLobbyBottomContent(LobbyBottomContentType.Community);
    });

    /// <summary>With the results comes how things stand now, which the town shows above the guild's roof.</summary>
    public void LookForGuildResults()
    {
        if (_guildResults.IsCompleted) _guildResults = ShowGuildResults();
    }

    private async Task ShowGuildResults()
    {
        // A lesson that begins in this frame is to have nothing in its way. What is due waits at the server.
        await Wait.Frames(1);
        await WaitUntilSeen();

        // An offer may have been quicker.
        await WaitForTopPopup();
        if (IsSceneGone || IsInLesson) return;
        await NetworkHandler.InBackgroundAsync(OpenGuildContentsResultConfirmPopup);
        if (!IsSceneGone && _sceneView.CurBottomContentType == LobbyBottomContentType.Territory) _sceneView.TerritoryBg.SetGuild();
    }
}
