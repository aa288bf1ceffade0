using Game.Data;
using Game.Features.Advent;
using Game.Features.Expeditions;
using Game.Features.Islands;
using Game.Features.Tower;
using Game.Requests;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using LocalServer.Inventory;
using LocalServer.Postbox;
using Play.Tests.Data;
using QvApiModels.Advent;
using QvApiModels.Expedition.Enums;
using QvMetaTable.Defines;
using Tests.Shared.Play;
using PageType = Game.Features.Advent.AdventContent.PageType;

namespace Play.Tests.Lobby;

/// <summary>Three months outside the town: three seasons of the tower, seven parades, and islands and balloons between them.</summary>
[Collection(nameof(SignedInGame))]
public sealed class SeasonsTest : IDisposable
{
    private const int Invitations = 9100025, ParadePrize = 7001;

    private readonly SignedInGame _game = new();
    private readonly Player _player = new();
    private readonly Outing _outing;
    private int _flights;

    public SeasonsTest() => _outing = new Outing(_game, _player);

    /// <summary>What the player does while the tower's season ends.</summary>
    private enum AtTheEnd
    {
        Reads,
        Fights,
        IsElsewhere,
    }

    private static GameService Game => GameService.Instance;

    private static DataManager Data => SignedInGame.Data;

    private static PageId Page => Outing.Page;

    private static AdventContent Parade => ContentBase.OfScene<AdventContent>();

    private static ExpeditionContent Harbour => ContentBase.OfScene<ExpeditionContent>();

    private long Now => _game.Clock.GetUtcNow().ToUnixTimeMilliseconds();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Three_months_of_seasons_begin_pay_once_and_end()
    {
        _outing.Arrive(
        [
            Goods.Currency(Invitations, 10),
            .. Enumerable.Range(1003, 8).Select(static id => Goods.Hero(id)),
            .. Enumerable.Range(1, 3).Select(static id => Goods.Helper(id, 1)),
        ]);
        VisitTower();
        _outing.Leave();
        MoveTo(Data.ChallengeTower.SeasonEndTime);
        foreach (var end in Enum.GetValues<AtTheEnd>())
        {
            VisitTower();
            Climb();
            _player.Until(static () => Page == PageId.ChallengeTower);
            long seasonEnd = Data.ChallengeTower.SeasonEndTime;
            _outing.Leave();

            FollowParade(staysToTheEnd: true);
            FollowParade(staysToTheEnd: false);
            Assert.True(Now < seasonEnd);
            EndTower(end, seasonEnd);
            SeeParadeOff();
        }

        FollowParade(staysToTheEnd: true);

        _game.Arrange(player => Assert.Equal(_flights, player.Tally(QuestObject.ExpeditionCompletion)));
    }

    /// <summary>Somebody may have reached the top, who treats everybody.</summary>
    private void VisitTower()
    {
        _outing.Go("TowerLobby", PageId.ChallengeTower);
        _player.Until(static () => !Data.ChallengeTower.CanConquerReward());
        _player.Pass(30);
        _player.Until(static () =>
        {
            if (!Game.PopupManager.IsOpenPopup(PopupId.CommonHighReward)) return true;
            Game.PopupManager.GetTopPopup()!.OnClick_Escape();
            return false;
        });
    }

    private void Climb(Action? meanwhile = null)
    {
        _player.Tap("_txtFoorCurrentStage");
        _player.Tap("ChallengeTowerStageInfoPopup/_btnChallenge");
        _outing.Fight(meanwhile: meanwhile);
    }

    /// <summary>Whatever the player does then, the season's prize comes with the next visit, and only with that.</summary>
    private void EndTower(AtTheEnd end, long time)
    {
        if (end == AtTheEnd.IsElsewhere) VisitParade();
        else VisitTower();
        long before = Diamonds();
        if (end == AtTheEnd.Fights)
        {
            Climb(() => MoveTo(time));
        }
        else
        {
            MoveTo(time);
            _player.Until(() => end == AtTheEnd.Reads ? Page == PageId.Outside : Parade.CurPageType == PageType.Reward);
            VisitTower();
        }

        _player.Until(static () =>
        {
            if (Game.PopupManager.IsOpenPopup(PopupId.CommonHighReward)) Game.PopupManager.GetTopPopup()!.OnClick_Escape();
            return Game.PopupManager.IsOpenPopup(PopupId.ChallengetowerSeasonReward);
        });
        Assert.Equal(1, Assert.Single(ContentBase.OfScene<ChallengeTowerContent>().ChallengeTowerListItemDatas, static floor => floor.IsOn).Stage);
        long paid = Diamonds();
        Assert.True(paid > before);
        _outing.Leave();
        VisitTower();
        Assert.False(Data.ChallengeTower.CanSeasonReward());
        _outing.Leave();
        Assert.Equal(paid, Diamonds());
    }

    private void FollowParade(bool staysToTheEnd)
    {
        // The street may have a week of rest.
        _game.Ask(static done => Data.Advent.GetLobbyAsync(done, null));
        for (int day = 0; Data.Advent.GetAdventLobbies() is not [{ AdventState: AdventState.Prepare or AdventState.Season }]; day++)
        {
            Assert.True(day < 12, "No parade comes.");
            MoveTo(Now + (long)TimeSpan.FromDays(1).TotalMilliseconds);
            _game.Ask(static done => Data.Advent.GetLobbyAsync(done, null));
        }

        // It comes to town while the player keeps watch, or came while the one before was still there.
        VisitParade();
        bool isLate = Parade.CurPageType != PageType.Prepare;
        if (!isLate) EndPhase();
        // As long as the page changes, it takes no choice.
        _player.Until(static () => Parade.CurPageType == PageType.Lobby && Game.PageManager.CurrentPage is { IsWaitEscape: false });
        Parade.OnOperationView();
        Parade.OnReqSelectOperation(Parade.OperationListItemDatas[0].MetaData!.Id, Parade.OnFieldView);
        _player.Until(static () => Parade.CurPageType == PageType.Field);
        WinMarch();
        _outing.Leave();

        Fly();
        if (isLate) return;
        VisitIsland(isFighting: staysToTheEnd);
        Fly();
        if (!staysToTheEnd) return;
        VisitParade();
        EndPhase();
        SeeParadeOff();
    }

    /// <summary>Without the battles, which other tests fight.</summary>
    private void WinMarch()
    {
        var (network, lobby) = (Game.NetworkHandler.Advent, Data.Advent.CurrentAdventLobbyId);
        var troop = new Deck { HeroIds = [.. Data.Hero.GetHighestPowers(5).Powers.Keys] };
        foreach (var marcher in Parade.FieldData!.FieldDatas.ToList())
        {
            _game.Ask<AdventFieldPrepareResponse>(done => network.PrepareFieldAsync(lobby, marcher.Id, NetworkHandler.TransactionId, troop, done));
            _game.Clock.Pass(TimeSpan.FromMinutes(1));
            _game.Ask<AdventFieldResultResponse>(done => network.ResultFieldAsync(true, lobby, marcher.Id, troop, done));
        }

        var leader = _game.Ask<AdventFieldResponse>(done => network.GetFieldAsync(lobby, done)).BossRaid!;
        _game.Ask<AdventRaidPrepareResponse>(done => network.PrepareRaidAsync(lobby, leader.BossListId, NetworkHandler.TransactionId, troop, done));
        _game.Clock.Pass(TimeSpan.FromMinutes(1));
        _game.Ask<AdventRaidResultResponse>(done =>
            network.ResultRaidAsync(NetworkHandler.TransactionId, true, lobby, leader.BossListId, leader.BossId, leader.Level, leader.CurrentHp, 0, 0, 0, 0, done));
    }

    /// <summary>The ranking, its prize, and the street without it.</summary>
    private void SeeParadeOff()
    {
        if (Page != PageId.Advent) VisitParade();
        long lastWeek = Now - (long)TimeSpan.FromDays(6).TotalMilliseconds;
        _player.Until(static () =>
        {
            // Whoever comes when the next one is there already is asked which of them they want to see.
            if (Parade.CurPageType == PageType.Select && Data.Advent.GetAdventLobbies().FirstOrDefault(static lobby => lobby.AdventState == AdventState.Reward) is { } leaving)
                Parade.OnSelectAdvent(leaving.Id);
            return Parade.CurPageType == PageType.Reward;
        });
        Assert.False(Parade.RewardData!.MyRank.IsNone);
        EndPhase();
        _player.Until(static () => Parade.CurPageType != PageType.Reward);
        _outing.Leave();
        _game.Arrange(player => Assert.Single(player.State<MailState>().Letters, letter => letter.TemplateId == ParadePrize && letter.SentAt > lastWeek));
    }

    private void VisitParade() => _outing.Go("AdventLobby", PageId.Advent);

    /// <summary>The island begins anew on Monday, while the player looks at it or fights there.</summary>
    private void VisitIsland(bool isFighting)
    {
        _outing.Go("SkyIslandLobby", PageId.SkyIsland);
        _player.Tap("SkyIslandPage/_areas");
        _player.Until(static () => Page == PageId.SkyIslandDetail);
        long end = SkyIslandContent.SkyIslandOpens[0].EndAt;
        var stages = ContentBase.OfScene<SkyIslandContent>().Get<SkyIslandDetailContent>()!;
        int first = Assert.Single(stages.StageListData, static stage => stage.CanPlay).Id;
        if (isFighting)
        {
            stages.OnSelectStage(first);
            _outing.Fight(meanwhile: () => MoveTo(end));
        }
        else
        {
            MoveTo(end);
        }

        _player.Until(() => Page is PageId.SkyIsland or PageId.SkyIslandDetail && !SkyIslandContent.SkyIslandOpens.Exists(open => open.EndAt == end));
        _outing.Leave();
    }

    /// <summary>Greets the party that is back, however long ago that was, and sends off the next one.</summary>
    private void Fly()
    {
        _outing.Go("ExpeditionLobby", PageId.Expedition);
        if (Harbour.ListItemDatas[0] is { State: ExpeditionState.Expedition } back)
        {
            Assert.True(back.IsComplete);
            _ = Harbour.OnReqDone(0, back.SlotId, false);
            _ = Harbour.OnReqDone(0, back.SlotId, false);
            _flights++;
            _player.Until(static () =>
            {
                if (Game.PopupManager.GetTopPopup() is { } popup && popup != null) popup.OnClick_Escape();
                return Harbour.ListItemDatas[0].State == ExpeditionState.Ready && Game.PopupManager.GetTopPopup() == null;
            });
        }

        Harbour.OnReqDeckSetup(Harbour.ListItemDatas[0]);
        _player.Until(static () => Game.PageManager.CurrentPage is ExpeditionDeckSetupPage { IsOpened: true });
        var party = ContentBase.OfScene<ExpeditionDeckSetupContent>();
        foreach (var hero in party.HeroDatas) _ = party.UpdateSelectHeroItem(hero.UnitData!.Id);
        foreach (var helper in party.HelperDatas) _ = party.UpdateSelectHelperItem(helper.HelperId);
        _ = party.OnReqEnter();
        _player.Until(static () => Harbour.ListItemDatas[0].State == ExpeditionState.Expedition && Page == PageId.Expedition);
    }

    private long Diamonds()
    {
        long count = 0;
        _game.Arrange(player => count = player.Bag.CurrencyStacks.Where(static stack => stack.Key == InventoryDataManager.FreeDiaId).Sum(static stack => stack.Value.Count));
        return count;
    }

    private void EndPhase() => MoveTo(Data.Advent.CurrentAdventLobby!.EndAt);

    /// <summary>A minute later than that, as the game hears by its next question.</summary>
    private void MoveTo(long time)
    {
        _game.Clock.Ahead += TimeSpan.FromMilliseconds(time - Now) + TimeSpan.FromMinutes(1);
        Data.Ap.RefreshData();
    }
}
