using Game.Data;
using Game.Features.Decks;
using Game.Features.GuildWars;
using Game.Lobby;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Guilds;
using QvApiModels.Guild.Duel;
using QvMetaTable.Defines;

namespace Game.Features.GuildDuels;

/// <summary>Friendly duels: the fellow members with whom one can measure oneself, and the troop that waits for them. Nothing is won or lost.</summary>
public sealed class GuildDuelContent : ContentBase
{
    /// <summary>The strongest first.</summary>
    public IReadOnlyList<GuildDuelListItem.ItemData> ItemDatas { get; private set; } = [];

    private static GuildDataManager Guild => DataManager.Guild;

    private static LobbyScene Lobby => SceneController.LobbyScene!;

    public override async Task OnStartContentAsync()
    {
        if (await RequestDuelUsers()) await OpenPageAsync();
    }

    public Task OpenPageAsync()
    {
        DataManager.GameMode.SetGameMode(GameMode.GuildDuel);
        return PageManager.OpenPageAsync(PageId.GuildDuel, page => page.OnInitialize(this));
    }

    /// <returns>Whether the members are known anew. If not, the old ones stay.</returns>
    public async Task<bool> RequestDuelUsers()
    {
        if (await NetworkHandler.Guild.GetDuelUsersAsync() is not { } answer || IsGone) return false;
        SetData(answer);
        return true;
    }

    public void SetData(GuildDuelResponse answer)
    {
        Guild.SetGuildDuelResponse(answer);
        ItemDatas = [.. (answer.DuelUsers ?? []).Select(static user => new GuildDuelListItem.ItemData(user))];
    }

    /// <summary>To the troop that waits for the others.</summary>
    public void OnStartSetDefenceDeck() => _ = Lobby.Enter(async () =>
    {
        if (await NetworkHandler.Guild.GetDuelDefenderDeckAsync() is not { } decks || IsGone) return;
        Guild.SetGuildDuelDefenceDeckResponse(decks);
        await SetUpTroop(DuelDeckSetupMode.EditMode);
    });

    /// <summary>Who waits there, and from there on to the duel.</summary>
    public void OnStartDefenceInfo(GuildDuelUser user)
    {
        Guild.SetSelectGuildDuelUser(user);
        var info = OfScene<GuildWarDefenseInfoContent>();
        info.SetDataGuildDuel(user, OnStartDuelBattle);
        info.OnStartContent();
    }

    private async Task OnStartDuelBattle()
    {
        if (await NetworkHandler.Guild.GetDuelAttackerDeckAsync() is not { } decks || IsGone) return;
        Guild.SetDuelAttackerDeckResponse(decks);
        await SetUpTroop(DuelDeckSetupMode.DeckSetupMode);
    }

    private static Task SetUpTroop(DuelDeckSetupMode mode)
    {
        Guild.SetDuelDeckSetupMode(mode);
        return OfScene<DeckSetupContent>().OnStartContentAsync();
    }
}
