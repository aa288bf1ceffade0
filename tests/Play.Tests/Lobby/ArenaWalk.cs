using Game.Battle.Flow;
using Game.Data;
using Game.Features.Decks;
using Game.Features.Leagues;
using Game.Lobby;
using Game.Shell;
using Game.Ui;
using LocalServer.Campaign;
using LocalServer.Inventory;
using Play.Tests.Data;
using QvApiModels.Inventory.Private;
using QvApiModels.League.TopHonor;
using QvEngine.Routines;
using QvEngine.Storage;
using QvMetaTable.Defines;
using Tests.Shared.Play;

namespace Play.Tests.Lobby;

/// <summary>What a player does in the arena again and again, with a real server behind it.</summary>
public abstract class ArenaWalk : IDisposable
{
    private readonly Fighter _fighter = new();

    private protected SignedInGame Session { get; } = new();

    private protected Player Visitor { get; } = new();

    protected static GameService Game => GameService.Instance;

    protected static LeagueDataManager League => SignedInGame.Data.League;

    public void Dispose()
    {
        Session.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static T ContentOf<T>() where T : ContentBase, new() => ContentBase.OfScene<T>();

    /// <summary>From the league's page into the next match, and back.</summary>
    /// <param name="amid">Happens when the battle has begun.</param>
    protected IngameStageManager FightMatch(Action? amid = null)
    {
        Visitor.Tap("_btnStartBattle");
        Visitor.Until(static () => Game.PageManager.CurrentPage is DeckSetupPage { IsOpened: true } && ContentOf<DeckSetupContent>().Processor.OpponentHeroDeck != null);

        // A quick finger starts nothing: one is to see first who it is.
        Visitor.TapIfThere("_btnStart");
        Visitor.Until(static () => Game.PageManager.CurrentPage is DeckSetupPage && Player.Texts().Contains(League.CurrentOpponent!.NickName));
        Visitor.Tap("_btnStart");
        Visitor.Until(static () => Game.PageManager.CurrentPage is LeagueMatchingPage { IsOpened: true });
        Assert.False(Game.PageManager.CurrentPage!.OnClick_Escape());
        var battle = Fight(amid);
        Visitor.Until(static () => Game.PageManager.CurrentPage is LeagueLobbyPage { IsOpened: true });
        return battle;
    }

    /// <summary>Looks at the league twice. The page may have looked by itself before, and then it is the one that tells.</summary>
    /// <returns>How often the player is told that a season has ended.</returns>
    protected int SeasonEndsSeen()
    {
        int seen = 0;
        for (int visit = 0; visit < 2; visit++)
        {
            var way = ContentOf<LeagueLobbyContent>().OnReqLeagueLobbyAsync();
            Visitor.Until(() =>
            {
                if (Game.PopupManager.GetTopPopup() is not { IsOpened: true } popup) return way.IsCompleted && !Game.PageManager.CurrentPage!.IsWaitEscape;
                if (popup is LeagueLobbyEndPopup) seen++;
                popup.Close();
                return false;
            });
        }

        return seen;
    }

    protected IngameStageManager Fight(Action? amid = null)
    {
        Visitor.Until(static () => Fighter.Battle != null);
        var battle = Fighter.Battle!;
        amid?.Invoke();
        Visitor.Until(() =>
        {
            _fighter.Move(battle);
            return battle.Ended;
        });
        Visitor.Until(Fighter.Leave);
        return battle;
    }

    protected void Tap(params string[] names)
    {
        foreach (string name in names) Visitor.Tap(name);
    }

    /// <summary>By these keys to the troop's page, where five heroes are chosen.</summary>
    protected void TapWithTroop(params string[] way)
    {
        Tap(way);
        Visitor.ChooseTroop();
        Tap("_btnStart");
    }

    /// <summary>Waits for a stage of the season, and goes where the arena leads then.</summary>
    protected void GoToHonour(TopHonorState state)
    {
        var arena = ContentOf<LeagueSelectContent>();
        while (Session.Ask<SelectTopHonorResponse>(static done => Game.NetworkHandler.TopHonor.GetLeagueSelectTopHonorAsync(done)).TopHonor!.TopHonorState != state) Session.Clock.Ahead += TimeSpan.FromHours(6);
        while (Game.PageManager.CurrentPage is ArenaPage { IsOpened: true } page) page.Close();
        Enter(arena.OnStartTopHonorAsync);
    }

    /// <summary>Goes somewhere from the lobby, as soon as it lets the player: a page may be asking what comes next.</summary>
    protected void Enter(Func<Task> way)
    {
        var going = KeepTrying(way);
        Visitor.Until(() => going.IsCompleted);
    }

    private static async Task KeepTrying(Func<Task> way)
    {
        while (!await Game.SceneController.LobbyScene!.Enter(way)) await Wait.Frames(1);
    }

    /// <summary>Somebody who has walked far enough, with heroes who win.</summary>
    protected void Arrive()
    {
        Session.Arrange(static player =>
        {
            player.State<CampaignState>().ClearedStageId = 2000026;
            var missing = player.Call.Tables.UnitRepository.GetValues().Where(unit => unit.SpeciesType != SpeciesType.Player && player.Heroes.FindByUnit(unit.Id) == null);
            player.Grant(TransactionReason.Test, [.. missing.Select(static unit => Goods.Hero(unit.Id))]);
            foreach (var hero in player.Heroes.All) hero.Level = 100;
            player.Heroes.Refresh();
        });

        // The league rests in the last hours of a week, and a battle that lasts past midnight counts for the day before.
        while (Session.Clock.GetUtcNow().UtcDateTime is ({ DayOfWeek: DayOfWeek.Sunday } or { Hour: 23 }) and var late) Session.Clock.Ahead += late.Date.AddDays(1).AddHours(9) - late;
        Session.Arrive();
        Preferences.SetInt(LobbyScene.NoticeKey, 1);
        Game.SetLocalizeType(LocalizeType.ENG, true);
        Game.GameObject.KeepAcrossScenes();
        Game.SceneController.OpenScene(SceneId.Lobby);
        Visitor.ArriveInTown();
    }
}
