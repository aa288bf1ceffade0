using Game.Data;
using Game.Features.GuildWars;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using LocalServer.Guild;
using LocalServer.Guild.Wars;
using Play.Tests.Data;
using QvApiModels.Guild.War;
using Tests.Shared.Play;

namespace Play.Tests.Lobby;

/// <summary>The guild's war with a real server behind it, which plays everybody else.</summary>
[Collection(nameof(SignedInGame))]
public sealed class GuildWarTest : IDisposable
{
    private readonly GuildMember _member = new();
    private readonly SignedInGame _game;
    private readonly Player _player;

    public GuildWarTest() => (_game, _player) = (_member.Server, _member.Player);

    private static GameService Game => GameService.Instance;

    private static GuildDataManager Guild => SignedInGame.Data.Guild;

    private static PageId Page => Game.PageManager.CurrentPage is { IsOpened: true } page && page != null && !Game.SceneController.IsBusy ? page.GetId() : PageId.None;

    public void Dispose() => _member.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]                          // the war ends while the player fights
    public void A_war_leads_from_the_defence_over_an_attack_to_its_reward_which_comes_once(bool endsInBattle)
    {
        _member.Arrive(() => WaitFor(WarState.Waiting));
        GoToWar();
        _player.Tap("GuildWarPage/_btnDefenceTeam");
        _player.Until(static () => Page == PageId.DeckSetup);
        _player.Tap("DeckSetupPage/_btnStart");
        _player.Until(static () => Page == PageId.GuildWar && Player.Texts().Contains("Your defence is saved."));
        _game.Get(static () => Guild.GetGuildLobbyAsync(null));
        PassTime();
        Assert.Equal(WarState.DuringWar, Guild.GetWarState());

        // Hall and town say the same as the war's own page.
        Assert.Equal("2/2", Guild.GetWarCountLobby());

        _player.Tap("GuildWarPage/_btnBattleField");
        _player.Until(static () => Page == PageId.GuildWarBattleField);
        OpenDefence();

        // A guildmate is faster, and then goes away again.
        Hold(isHeld: true);
        Assert.Equal(MemberState.Ready, _game.Get(static () => Guild.OnReqOpponentStatusAsync(Guild.WarCurrentOpponentUserId)));
        _player.Tap("GuildWarDefenseInfoPopup/_btnStart");
        _player.Until(static () => Game.PopupManager.GetTopPopup() == null);
        Assert.Equal(PageId.GuildWarBattleField, Page);
        Hold(isHeld: false);
        Attack(endsInBattle ? EndState : null);
        _player.Until(static () => Page == PageId.GuildWarBattleField);
        Assert.Equal(1, Guild.WarBattleFieldResponse!.AttackCount);

        var before = Purse();
        if (!endsInBattle) EndState();
        _player.Tap("GuildWarBattleFieldPage/_btnBack");
        var told = ClosePopupsUntil(static () => Game.PopupManager.GetTopPopup() == null && Guild.WarResponse is { WarState: WarState.EndWar, ResultConfirm: false });
        Assert.Equal([PopupId.GuildWarResult, PopupId.GuildWarRewardInfo, PopupId.CommonReward], told);
        var result = _game.Get(static () => Game.NetworkHandler.Guild.GetWarEndResultAsync(null))!;
        int reward = result.ResultRewardIds!.Single(static one => one.UserId == SignedInGame.Data.User.UserId).RewardId;
        foreach (var goods in UIUtils.GetRewardItemDatas(reward)) before[goods.MetaId] += goods.Amount;
        Assert.Equal(before, Purse());

        // Neither the page nor the guild's door pays again.
        Game.PageManager.CurrentPage!.OnClick_Escape();
        _player.Until(static () => Page == PageId.Guild);
        GoToWar();
        Assert.Empty(ClosePopupsUntil(static () => Page == PageId.GuildWar));
        Assert.Equal(before, Purse());
    }

    /// <summary>They are told on the way back, and can be put away.</summary>
    [Fact]
    public void Who_still_fights_when_the_war_is_over_comes_back_to_its_rewards()
    {
        _member.Arrive(() =>
        {
            // Whoever joins in the middle of a war is not in it.
            WaitFor(WarState.Waiting);
            WaitFor(WarState.DuringWar);
        });
        GoToField();

        // Night brings another attack, also to whoever is on the field already. It is not the player's own night, so the message says how long it takes.
        int attacks = Guild.WarBattleFieldResponse!.AttackMaxCount;
        var night = DateTimeOffset.FromUnixTimeMilliseconds(Guild.WarNightAt);
        _game.PassTo(night.AddMinutes(-150.5));
        Guild.TellOfNoAttacks();
        _player.Until(static () => Player.Texts().Contains("No attacks left for now. One more comes in 2h 30m!"));
        _game.PassTo(night.AddMinutes(1));
        _player.Until(() => Guild.WarBattleFieldResponse.AttackMaxCount == attacks + 1);

        // Whoever leaves for the road is not on the way back to the war's own page.
        Game.SceneController.LobbyScene!.OnSelectCampaign(true);
        Assert.False(Game.SceneController.LobbyScene.IsEntering);
        GoToField();
        Attack(() =>
        {
            while (_game.Get(static () => Game.NetworkHandler.Guild.GetWarAsync(null)) is { WarState: WarState.DuringWar or WarState.EndWar } war) MoveClock(war.EndTime);
        });
        _player.Until(static () => Page == PageId.GuildWar && Game.PopupManager.IsOpenPopup(PopupId.CommonReward));
    }

    [Fact]
    public void Who_chooses_a_troop_when_night_falls_comes_back_to_another_attack()
    {
        _member.Arrive(() =>
        {
            WaitFor(WarState.Waiting);
            WaitFor(WarState.DuringWar);
        });
        GoToField();
        OpenDefence();
        _player.Tap("GuildWarDefenseInfoPopup/_btnStart");
        _player.Until(static () => Page == PageId.DeckSetup);
        int attacks = Guild.WarBattleFieldResponse!.AttackMaxCount;
        _game.PassTo(DateTimeOffset.FromUnixTimeMilliseconds(Guild.WarNightAt).AddMinutes(1));
        _player.Until(() => Page == PageId.GuildWarBattleField && Guild.WarBattleFieldResponse.AttackMaxCount == attacks + 1);
    }

    [Theory]
    [InlineData(PageId.Territory)]
    [InlineData(PageId.Guild)]                  // the player stays in the hall
    public void Town_and_hall_know_how_the_war_stands(PageId place)
    {
        _member.Arrive(() => WaitFor(WarState.Waiting));
        Game.SceneController.LobbyScene!.OnSelectTerritory(false, null);
        _member.Enter(static town => town.OnReqGetGuildAndUserAsync(true));
        Assert.Equal(WarState.Waiting, Guild.WarLobbyResponse!.WarState);
        MoveClock(Guild.WarLobbyResponse.EndTime);

        // With any answer comes the new time.
        _game.Get(static () => Game.NetworkHandler.Guild.GetWarAsync(null));
        if (place == PageId.Territory) Game.PageManager.CurrentPage!.OnClick_Escape();
        _player.Until(static () => Guild.WarLobbyResponse.WarState == WarState.DuringWar);
        Assert.Equal(place, Page);
    }

    /// <summary>All that a war can pay.</summary>
    private static Dictionary<int, long> Purse() => new[] { InventoryDataManager.GuildCoinId, InventoryDataManager.FreeDiaId, InventoryDataManager.GoldId }
        .ToDictionary(static id => id, static id => SignedInGame.Data.Inventory.GetCurrencyAmount(id));

    private void WaitFor(WarState state)
    {
        while (_game.Get(static () => Game.NetworkHandler.Guild.GetWarAsync(null))!.WarState != state) _game.Clock.Ahead += TimeSpan.FromHours(1);
    }

    private void GoToField()
    {
        GoToWar();
        _player.Tap("GuildWarPage/_btnBattleField");
        _player.Until(static () => Page == PageId.GuildWarBattleField);
    }

    private void GoToWar()
    {
        var way = Game.SceneController.LobbyScene!.Enter(static () => Game.SceneController.LobbyScene!.Territory.OnStartGuildWar());
        _player.Until(() => way.IsCompleted && Page == PageId.GuildWar);
    }

    /// <summary>The present state of the war ends, and the page looks again.</summary>
    private void PassTime()
    {
        EndState();
        var look = ContentBase.OfScene<GuildWarContent>().RefreshReqWar();
        _player.Until(() => look.IsCompleted);
    }

    /// <summary>Lets the time pass for which the war stays as it is.</summary>
    private void EndState() => MoveClock(Guild.WarResponse!.EndTime);

    private void MoveClock(long end) => _game.Clock.Ahead += DateTimeOffset.FromUnixTimeMilliseconds(end) - _game.Clock.GetUtcNow() + TimeSpan.FromMinutes(1);

    private void OpenDefence()
    {
        _player.Tap(Guild.WarBattleFieldResponse!.OpponentMemberStates!.First(static foe => foe.MemberState == MemberState.None).NickName!);
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.GuildWarDefenseInfo));
    }

    private void Attack(Action? begun)
    {
        OpenDefence();
        _player.Tap("GuildWarDefenseInfoPopup/_btnStart");
        _player.Until(static () => Page == PageId.DeckSetup);
        _member.Fight(begun);
    }

    /// <summary>A guildmate begins to choose a troop against the opponent whom the player looks at, or gives up.</summary>
    private void Hold(bool isHeld) => _game.Arrange(player =>
    {
        var war = GuildWar.CatchUp(player.Call, Lodges.OfUser(player.Call, player.Id)!)!;
        var mate = war.Match.Home.Fighters.Find(fighter => fighter.UserId != player.Id)!;
        if (isHeld) war.Hold(mate, war.Match.Away.Find(Guild.WarCurrentOpponentUserId)!);
        else war.Release(mate.UserId);
    });

    private List<PopupId> ClosePopupsUntil(Func<bool> isDone)
    {
        var closed = new List<PopupId>();
        _player.Until(() =>
        {
            if (Game.PopupManager.GetTopPopup() is not { IsOpened: true } popup) return isDone();

            // A reward first shows at once what it brings, and goes with the next key.
            if (!closed.Contains(popup.GetId())) closed.Add(popup.GetId());
            popup.OnClick_Escape();
            return false;
        });
        return closed;
    }
}
