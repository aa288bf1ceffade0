using Game.Data;
using Game.Features.GuildRaids;
using Game.Features.Guilds;
using Game.Shell;
using Game.Ui;
using Play.Tests.Data;
using QvApiModels.Guild;
using QvApiModels.Guild.Raid;
using QvApiModels.Guild.War;
using Tests.Shared.Play;

namespace Play.Tests.Lobby;

/// <summary>A member who does all that there is to do in the guild, every evening for a week by the game's clock.</summary>
[Collection(nameof(SignedInGame))]
public sealed class GuildWeekTest : IDisposable
{
    /// <summary>On the first of two evenings a war goes on, on the second its result is out. On the fourth so is that of the raid.</summary>
    private static readonly TimeSpan Evening = TimeSpan.FromHours(23);

    private readonly GuildMember _member = new();
    private readonly Fighter _fighter = new();

    /// <summary>What the tables promise for what was done, as rows of reward_data.</summary>
    private readonly List<int> _promised = [];

    private static GameService Game => GameService.Instance;

    private static GuildDataManager Guild => SignedInGame.Data.Guild;

    public void Dispose() => _member.Dispose();

    [Fact]
    public void A_week_in_the_guild_brings_what_its_tables_promise_and_nothing_else()
    {
        _member.Arrive(WaitForFirstEvening);
        var belongings = _member.Belongings();
        for (int evening = 0; evening < 7; evening++)
        {
            Visit();
            PlayPuzzle();
            if (evening == 0)
            {
                FightBoss();
                Duel();
            }

            if (evening % 2 == 0) AttackCastle();
            else SeeWarEnd();
            if (evening == 3) SeeRaidEnd();
            _member.Server.Clock.Ahead += TimeSpan.FromDays(1);
        }

        Visit();
        foreach (var goods in _promised.SelectMany(UIUtils.GetRewardItemDatas)) belongings[goods.MetaId] = belongings.GetValueOrDefault(goods.MetaId) + goods.Amount;
        Assert.Equal(belongings, _member.Belongings());
        Assert.Equal(belongings[InventoryDataManager.GuildCoinId], SignedInGame.Data.Inventory.GetCurrencyAmount(InventoryDataManager.GuildCoinId));
    }

    /// <summary>The evening on which a raid and a war have begun on the same day.</summary>
    private void WaitForFirstEvening()
    {
        var raidCycle = TimeSpan.FromDays(4);
        var clock = _member.Server.Clock;
        var since = TimeSpan.FromTicks((clock.GetUtcNow() - DateTimeOffset.UnixEpoch).Ticks % raidCycle.Ticks);
        clock.Ahead += since < Evening ? Evening - since : raidCycle + Evening - since;
    }

    private void Visit()
    {
        GuildContent.Leave();
        _member.Enter(static town => town.OnReqGetGuildAndUserAsync(true));
    }

    private void PlayPuzzle()
    {
        _member.Player.Tap("GuildPage/_btnAttendance");
        _member.Player.Until(() =>
        {
            if (Guild.AttendanceGameData.Rewarded) return true;

            // The first time, the rules are explained.
            if (Game.PopupManager.GetTopPopup() is { IsOpened: true } popup) popup.OnClick_Escape();
            else if (Game.PageManager.CurrentPage!.GameObject.GetInChildren<GuildAttendanceView>() is { Board: { IsInputOpen: true } board } view && view != null) _fighter.Tap(board);
            return false;
        });
        _promised.AddRange(Game.MetaTableManager.GuildAttendanceRepository.GetValues().Where(static step => step.BlockCount <= Guild.AttendanceGameData.DestroyBlocks).Select(static step => step.RewardId));
        _member.Player.Until(static () => Game.PopupManager.GetTopPopup() != null);
        _member.ClosePopupsUntil(static () => true);
    }

    private void FightBoss()
    {
        _member.Enter(static town => town.OnStartGuildRaid());
        _member.Player.Tap("GuildRaidPage/_btnEnter");
        _member.Fight();
        _member.Player.Until(static () => Game.PageManager.CurrentPage is GuildRaidPage { IsOpened: true });
    }

    private void Duel()
    {
        _member.Enter(static town => town.OnStartGuildDuelField());
        _member.Player.Tap("GuildDuelPage/_btnAttack");
        _member.Player.Tap("GuildWarDefenseInfoPopup/_btnDuel");
        _member.Fight();
    }

    /// <summary>Beats the strongest of the other guild.</summary>
    private void AttackCastle()
    {
        var (server, network, heroes) = (_member.Server, Game.NetworkHandler.Guild, SignedInGame.Data.Hero);
        var foe = server.Get(() => network.GetWarBattleFieldAsync(null))!.OpponentMemberStates!.First(static foe => foe.MemberState == MemberState.None);
        var deck = new Deck { HeroIds = [.. heroes.GetHighestPowers(5).Powers.Keys] };
        server.Get(() => network.AttackerDecksAsync(foe.UserId, null));
        var prepared = server.Ask<BattlePrepareResponse>(done => network.PrepareWarBattleAsync(foe.UserId, deck, done));
        List<BattleUnit> beaten = [.. prepared.Opponent!.Heroes!.Select(static hero => new BattleUnit { UnitMetaId = hero.UnitMetaId, MaxHp = hero.MaxHp })];
        server.Ask<BattleResultResponse>(done => network.ResultWarBattleAsync(1, foe.UserId, beaten, 9, true, done));
    }

    private void SeeWarEnd()
    {
        _member.Enter(static town => town.OnStartGuildWar());
        var result = _member.Server.Get(static () => Game.NetworkHandler.Guild.GetWarEndResultAsync(null))!;
        var ranks = result.VictoryPointRanks!;
        int better = ranks.FindIndex(static rank => rank.UserId == SignedInGame.Data.User.UserId);
        var band = Game.MetaTableManager.GuildWarRewardRepository.GetDatas().First(row => better * 100 < row.MaxRateValue * ranks.Count);
        _promised.Add(result.Victory ? band.VictoryGuildRewardId : band.DefeatGuildRewardId);
    }

    private void SeeRaidEnd()
    {
        var raid = _member.Server.Get(static () => Game.NetworkHandler.Guild.GetGuildRaidAsync(null))!.Raid!;
        Assert.Equal(RaidState.Close, raid.State);
        int group = Game.MetaTableManager.GuildRaidBossListRepository.GetOrThrow(raid.RaidBossId).RewardGroupId;
        _promised.AddRange(Game.MetaTableManager.GuildRaidRewardGroupRepository.GetGroupData(group)!.Where(row => row.Level < raid.RaidBossLevel).Select(static row => row.RewardId));
    }
}
