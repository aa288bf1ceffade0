using Game.Battle.Results;
using Game.Battle.Units;
using Game.Features.Decks;
using Game.Settings;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using LocalServer.Campaign;
using LocalServer.Inventory;
using Play.Tests.Data;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using Tests.Shared.Play;

namespace Play.Tests.Lobby;

/// <summary>Somebody with a real server who can go everywhere outside the town, with heroes who win.</summary>
internal sealed class Outing(SignedInGame game, Player player)
{
    private const int LastStage = 2000035, FramesOfPatience = 300;

    private static GameService Game => GameService.Instance;

    /// <summary>The one that is open in the lobby.</summary>
    public static PageId Page => Game.PageManager.CurrentPage is { } page && page != null && Player.IsInTown ? page.GetId() : PageId.None;

    public void Arrive(params Goods[] presents)
    {
        game.Arrange(inside =>
        {
            inside.State<CampaignState>().ClearedStageId = LastStage;
            if (presents.Length > 0) inside.Grant(TransactionReason.Test, presents);
            foreach (var hero in inside.Heroes.All) hero.Level = 100;
            inside.Heroes.Refresh();
        });
        game.ArriveInLobby();
        player.Until(static () => Page == PageId.Campaign);
    }

    public void Go(string shortCut, PageId page)
    {
        var lobby = Game.SceneController.LobbyScene!;
        lobby.OnSelectOutside(false);
        int frames = 0;
        player.Until(() =>
        {
            // Whoever is still on another way is not heard, and asks again. On the way itself a second call would load the page anew.
            if (Page != page && !lobby.IsEntering && frames++ % FramesOfPatience == 0) lobby.InvokeShortCut(shortCut, null);
            return Page == page;
        });
    }

    /// <summary>Passes over stories, and presses the back key until everything is closed and the curtain lets it through.</summary>
    public void Leave() => player.Until(() =>
    {
        if (Page is PageId.None or PageId.Outside) return Page == PageId.Outside;
        if (player.TapIfThere("_btnSkip")) return false;
        if (Game.PopupManager.GetTopPopup() is { } popup && popup != null) popup.OnClick_Escape();
        else Game.PageManager.CurrentPage!.OnClick_Escape();
        return false;
    });

    /// <summary>From the troop's page through the battle, which plays by itself, and out of its result.</summary>
    /// <param name="before">What there is to do until the battle begins.</param>
    /// <param name="meanwhile">What happens while it goes on.</param>
    /// <param name="next">The key with which the player leaves; without one it is the back key.</param>
    public void Fight(Action? before = null, Action? meanwhile = null, string? next = null)
    {
        player.ChooseTroop();
        GameConfig.AutoPlay = AutoPlayMode.Full;
        ContentBase.OfScene<DeckSetupContent>().StartBattle();
        before?.Invoke();
        player.Until(static () => Fighter.Battle != null);
        meanwhile?.Invoke();
        player.Until(() =>
        {
            Fighter.ReadGuide();

            // Whoever has read it is to play by hand.
            if (Fighter.Battle is { } battle) battle.AutoPlay = AutoPlayMode.Full;

            // Bosses have something to say, too.
            if (Player.Story != null && !player.TapIfThere("_btnSkip")) player.TapIfThere("Story");
            return Fighter.Battle == null;
        });
        if (next == null)
        {
            player.Until(Fighter.Leave);
            return;
        }

        if (SignedInGame.Data.GameMode.GameMode == GameMode.Challenge_Tower) player.Tap("TowerScoreboardPopup/_btnClose");
        player.Tap(next);
    }

    /// <summary>From the troop's page to the result of a battle in which no hero stays on their feet.</summary>
    public void Lose()
    {
        player.ChooseTroop();
        ContentBase.OfScene<DeckSetupContent>().StartBattle();
        player.Until(static () => Fighter.Battle != null);
        player.Until(static () =>
        {
            Fighter.ReadGuide();
            if (Fighter.Battle is not { Touchable: true } battle) return Game.PopupManager.GetTopPopup() is IngameResultPopup;
            foreach (var hero in battle.TeamManager.GetUnits(TeamType.Card)) hero.SetHp(0);
            battle.AutoPlay = AutoPlayMode.Full;
            return false;
        });
    }
}
