using Game.Features.Chat;
using Game.Features.FleaMarkets;
using Game.Ui;

namespace Game.Lobby;

/// <content>The five places of the lobby.</content>
public sealed partial class LobbyScene
{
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
        Outside.IsCheckContentProgress = isCheckNextActionInLobby;
        Outside.OnStartContent();
        _sceneView.OpenLobbyBottomContent(LobbyBottomContentType.Outside);
        if (isCheckNextActionInLobby) LookForGuildResults();
    }

    /// <inheritdoc cref="OnSelectTerritory"/>
    public void OnSelectCampaign(bool isCheckNextActionInLobby)
    {
        NetworkHandler.InBackground(() =>
        {
            Campaign.OnStartContent();
            ContentBase.OfScene<FleaMarketContent>().OnStartContent();
        });
        _sceneView.OpenLobbyBottomContent(LobbyBottomContentType.Campaign);
        if (isCheckNextActionInLobby) LookForGuildResults();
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

    private void LookForGuildResults() => NetworkHandler.InBackground(() => _ = ShowGuildResults());

    /// <summary>With the results comes how things stand now, which the town shows above the guild's roof.</summary>
    private async Task ShowGuildResults()
    {
        await OpenGuildContentsResultConfirmPopup();
        if (!IsSceneGone && _sceneView.CurBottomContentType == LobbyBottomContentType.Territory) _sceneView.TerritoryBg.SetGuild();
    }
}
