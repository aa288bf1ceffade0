using Game.Battle.Flow;
using Game.Features.Decks;
using Game.Lobby;
using Game.Lobby.Town;
using Game.Shell;
using Game.Ui.Popups;
using LocalServer.Campaign;
using Play.Tests.Data;
using QvApiModels.Guild;
using QvApiModels.Inventory;
using QvEngine.Storage;
using QvMetaTable.Defines;
using Tests.Shared.Play;

namespace Play.Tests.Lobby;

/// <summary>Somebody of a guild, whose heroes can stand its battles.</summary>
internal sealed class GuildMember : IDisposable
{
    private const long Beginners = 80;
    private const int LastStage = 2000029;

    private readonly Fighter _fighter = new();

    public SignedInGame Server { get; } = new();

    public Player Player { get; } = new();

    private static GameService Game => GameService.Instance;

    public void Dispose() => Server.Dispose();

    /// <param name="wait">Lets the time come at which there is something to do.</param>
    public void Arrive(Action? wait = null)
    {
        Server.Arrange(static player =>
        {
            player.State<CampaignState>().ClearedStageId = LastStage;
            foreach (var hero in player.Heroes.All) hero.Level = 50;
            player.Heroes.Refresh();
        });
        Server.Arrive();
        Server.Ask<SendJoinGuildResponse>(static done => Game.NetworkHandler.Guild.SendJoinGuildAsync(Beginners, done));
        wait?.Invoke();
        Preferences.SetInt(LobbyScene.NoticeKey, 1);
        Game.SetLocalizeType(LocalizeType.ENG, true);
        Game.GameObject.KeepAcrossScenes();
        Game.SceneController.OpenScene(SceneId.Lobby);
        Player.ArriveInTown();
    }

    /// <summary>Through the town to a place of the guild, past everything that is told on the way.</summary>
    public void Enter(Func<TerritoryContent, Task> way)
    {
        var lobby = Game.SceneController.LobbyScene!;
        var entering = lobby.Enter(() => way(lobby.Territory));
        ClosePopupsUntil(() => entering.IsCompleted);
    }

    public void ClosePopupsUntil(Func<bool> isDone) => Player.Until(() =>
    {
        if (Game.PopupManager.GetTopPopup() is not { IsOpened: true } popup) return isDone();
        popup.OnClick_Escape();
        return false;
    });

    /// <summary>Others may be fighting already, and whoever goes without a helper is asked whether that is meant.</summary>
    private void ConfirmUntil(Func<bool> isThere) => Player.Until(() =>
    {
        if (Game.PopupManager.GetTopPopup() is MessagePopup { IsOpened: true }) Player.Tap("_btnConfirm");
        return isThere();
    });

    /// <summary>From the troop's key to the end of the battle, and back to where it was begun.</summary>
    /// <param name="begun">Something that happens meanwhile.</param>
    public IngameStageManager Fight(Action? begun = null)
    {
        ConfirmUntil(static () => Game.PageManager.CurrentPage is DeckSetupPage { IsOpened: true });
        Player.ChooseTroop();
        Player.Tap("DeckSetupPage/_btnStart");
        ConfirmUntil(static () => Fighter.Battle != null);
        var battle = Fighter.Battle!;
        begun?.Invoke();
        Player.Until(() =>
        {
            Fighter.ReadGuide();
            _fighter.Move(battle);
            return battle.Ended;
        });
        Player.Until(Fighter.Leave);
        return battle;
    }

    /// <summary>All money and all things that the server knows of, by their id.</summary>
    public SortedDictionary<int, long> Belongings()
    {
        var money = Server.Ask<CurrencyResponse>(Game.NetworkHandler.Inventory.CurrencyListAsync).Currencies!;
        var items = Server.Ask<ListResponse>(Game.NetworkHandler.Inventory.ListAsync).Items!;
        return new(money.Select(static one => (one.CurrencyId, one.Count)).Concat(items.Select(static one => (one.ItemMetaId, one.Count))).ToDictionary());
    }
}
