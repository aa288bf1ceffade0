using System.Numerics;
using Game.Data;
using Game.Features.Decks;
using Game.Shell;
using Game.Ui.Pages;
using LocalServer.Inventory;
using Play.Tests.Data;
using QvEngine.Input;
using QvMetaTable.Defines;
using Showings;
using Tests.Shared.Play;

namespace Play.Tests.Lobby;

/// <summary>The road as a player walks it: from the map over the stage and the troop into battle, and back to the next lamp.</summary>
[Collection(nameof(SignedInGame))]
public sealed class RoadTest : IDisposable
{
    private const int FirstStage = 2000001;

    private readonly SignedInGame _game = new();
    private readonly Player _player = new();
    private readonly Fighter _fighter = new();

    private static GameService Game => GameService.Instance;

    private static CampaignDataManager Road => SignedInGame.Data.Campaign;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_changed_troop_wins_the_next_stage_and_the_one_after_it_is_called()
    {
        Arrive();
        _player.Pass(10);
        TownStage.SkipLesson();
        _player.Tap("Set Off!");
        _player.Tap("Choose Your Troop");
        _player.Until(static () => Game.PageManager.CurrentPage is DeckSetupPage);
        var before = Troop();
        Assert.DoesNotContain(0, before);

        _player.Tap("Heroes");
        _player.Swipe(PlaceOf("TroopCard#1"), PlaceOf("TroopCard#2"));
        Assert.Equal([before[1], before[0], .. before[2..]], Troop());
        _player.Tap("DeckHeroListItem#1");
        Assert.Contains(0, Troop());
        _player.Tap("Battle!");
        Assert.False(Game.SceneController.IsBusy);
        _player.Tap("DeckHeroListItem#1");
        _player.Tap("Battle!");

        _player.SkipStory();
        _player.Until(static () => Fighter.Battle != null);
        var battle = Fighter.Battle!;
        Assert.Equal([before[1], before[0], .. before[2..]], Road.CurrentDeck!.Deck!.HeroIds!);
        _player.Until(() =>
        {
            _fighter.Move(battle);
            return battle.Ended;
        });
        Assert.False(battle.Failed);
        _player.Until(Fighter.Leave);
        Assert.Contains("1-3", Player.Texts());
    }

    [Fact]
    public void A_story_before_a_battle_costs_nothing_and_whoever_is_not_let_in_after_it_is_back_at_their_troop()
    {
        Arrive();
        _player.Pass(10);
        TownStage.SkipLesson();
        _player.Tap("Set Off!");
        _player.Tap("Choose Your Troop");
        _player.Tap("Battle!");
        _player.Until(static () => Player.Story != null);

        // Another window spends it all meanwhile.
        int energy = 0;
        _game.Arrange(player => energy = player.Energies.Count(Currencies.CampaignEnergy));
        _player.Until(() => SignedInGame.Data.Ap.GetApItem(Currencies.CampaignEnergy)!.ApCount == energy);
        _game.Arrange(player => player.Energies.Change(Currencies.CampaignEnergy, -energy));
        _player.SkipStory();
        _player.Until(static () => Game.PopupManager.GetTopPopup() != null);
        Assert.Null(Player.Story);
        _player.Tap("MessagePopup/_btnConfirm");

        _game.Arrange(player => player.Energies.Change(Currencies.CampaignEnergy, energy));
        _player.Tap("Battle!");
        _player.Until(static () => Fighter.Battle != null);
    }

    private static List<long> Troop() => [.. Game.SceneController.LobbyScene!.Get<DeckSetupContent>()!.Processor.CurrentDeck.HeroIds];

    private static Vector2 PlaceOf(string what) => ScreenSearch.Find(what, out _)!.Transform is var place ? place.ToWorld(place.Rect.Center) : default;

    private void Arrive()
    {
        _game.Arrive();
        Road.UpdateCampaignStage(_game.Win(FirstStage).CurrentClearedStage!);
        Game.SetLocalizeType(LocalizeType.ENG, true);
        Game.GameObject.KeepAcrossScenes();
        OpenMap();
        _player.Pass(10);
        TownStage.SkipLesson();
        _player.Pass(1);
    }

    private void OpenMap()
    {
        Game.SceneController.OpenScene(SceneId.Lobby);
        _player.Until(static () => Player.IsInTown && Game.PageManager.CurrentPage is { } page && page.GetId() == PageId.Campaign);
    }
}
