using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Battle.Results;
using Game.Battle.Units;
using Game.Requests;
using Game.Shell;
using Game.Stories.Lessons;
using Game.Ui.Levelups;
using Game.Ui.Popups;
using QvApiModels.Campaign;
using QvEngine;
using QvEngine.Input;
using QvEngine.Storage;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Tests.Shared.Play;

namespace Play.Tests.Data;

/// <summary>A battle as a player has it: on the screen, with a finger, against the real server.</summary>
[Collection(nameof(SignedInGame))]
public sealed class BattleSceneTest : IDisposable
{
    private const int FirstStage = 2000001;

    private readonly SignedInGame _game = new();
    private readonly Fighter _fighter = new();

    private static GameService Game => GameService.Instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_stage_is_won_by_hand_and_the_next_one_follows()
    {
        _game.Arrive();
        SignedInGame.Data.Campaign.UpdateCampaignStage(_game.Win(FirstStage).CurrentClearedStage!);
        Prepare(FirstStage + 1);

        // The lessons that follow these stages were given before.
        Preferences.SetInt($"FiredOutgameTutorial_{SignedInGame.Data.User.UserId}", 2);
        Game.GameObject.KeepAcrossScenes();
        Game.SceneController.OpenScene(SceneId.Ingame);
        Assert.False(Fight().Failed);
        _game.Tap(WaitForKey(PopupId.IngameResult, "_buttonNextStage"));
        _game.Tap(WaitForKey(PopupId.CampaignStageInfo, "_btnChallenge"));
        _game.Tap(WaitForKey(PopupId.None, "_btnStart"));
        Preferences.SetInt($"FiredOutgameTutorial_{SignedInGame.Data.User.UserId}", 3);
        Assert.False(Fight().Failed);
        _game.Until(Fighter.Leave);
        Assert.Equal((FirstStage + 2, FirstStage + 3), (SignedInGame.Data.Campaign.ClearedStage!.StageId, SignedInGame.Data.Campaign.CurrentStageId));
    }

    [Fact]
    public void Without_a_server_one_stage_follows_the_other()
    {
        _game.Arrive();
        SignedInGame.Data.Campaign.UpdateCampaignStage(_game.Win(FirstStage).CurrentClearedStage!);
        Prepare(FirstStage + 1);
        Game.GameObject.KeepAcrossScenes();
        Game.TestMode = true;
        Game.SceneController.OpenScene(SceneId.Ingame);
        Assert.False(Fight().Failed);
        _game.Until(() => SignedInGame.Data.Campaign.CurrentStageId == FirstStage + 2);
        Assert.True(Fight().Ended);
    }

    [Fact]
    public void Who_a_finger_rests_on_is_explained_while_the_battle_goes_on()
    {
        _game.Arrive();
        SignedInGame.Data.Campaign.UpdateCampaignStage(_game.Win(FirstStage).CurrentClearedStage!);
        Prepare(FirstStage + 1);
        Game.GameObject.KeepAcrossScenes();
        Game.TestMode = true;
        Game.SceneController.OpenScene(SceneId.Ingame);
        WaitForMove();
        var battle = Fighter.Battle!;
        var hero = battle.TeamManager.GetUnits(TeamType.Card)[0];
        hero.SetMp(1);

        Explain(hero);
        _game.Tap(hero.UI.Get<Button>()!);
        Assert.False(Game.PopupManager.IsOpenPopup(PopupId.IngameTooltipUnitInfo));
        Assert.True(hero.IsFullMp);

        Explain(battle.TeamManager.GetUnits(TeamType.Field)[0]);
        Assert.True(Fight().Ended);
        Assert.False(Game.PopupManager.IsOpenPopup(PopupId.IngameTooltipUnitInfo));
    }

    /// <summary>Most modes report each turn, which locks the screen for a moment.</summary>
    [Fact]
    public void The_pause_key_answers_a_tap_during_which_the_battle_reports_to_the_server()
    {
        _game.Arrive();
        SignedInGame.Data.Campaign.UpdateCampaignStage(_game.Win(FirstStage).CurrentClearedStage!);
        Prepare(FirstStage + 1);
        Game.GameObject.KeepAcrossScenes();
        Game.SceneController.OpenScene(SceneId.Ingame);
        WaitForMove();
        var pause = KeyOf(Fighter.Battle!.IngameScene!.GameObject, "Lobby")!.Transform;
        var place = pause.ToWorld(pause.Rect.Center);
        Finger.Down(place);
        Game.NetworkHandler.Inventory.CurrencyListAsync(static _ => { });
        Assert.NotEmpty(TouchBlock.Reasons);
        Finger.Up(place);
        _game.Until(static () => Game.PopupManager.GetTopPopup() is { IsOpened: true });
    }

    [Theory]
    [InlineData(99999, "99999")]
    [InlineData(123456, "124k")]
    [InlineData(250_000_000, "250m")]
    [InlineData(123_400_000_000, "124b")]
    public void Much_health_is_written_short(float value, string text) => Assert.Equal(text, IngameTooltipUnitInfoPopup.ToShortHp(value));

    /// <summary>Waits until the player may move, without the lesson of the stage.</summary>
    private void WaitForMove() => _game.Until(() =>
    {
        var lesson = Scenes.Find<InGameTutorialPlayer>();
        if (lesson != null) lesson.OnClickSkip();
        return lesson == null && Fighter.Battle is { Touchable: true };
    });

    private static void Explain(UnitBase unit)
    {
        Game.EventManager.FireEvent(HudEvents.ShowUnitInfo, unit.UId);
        Assert.True(Game.PopupManager.IsOpenPopup(PopupId.IngameTooltipUnitInfo));
        FrameLoop.Step();
    }

    /// <summary>Waits until the player can tap this key of a popup, or of the page. A result must have been counted up, and a new level celebrated.</summary>
    private Button WaitForKey(PopupId id, string name)
    {
        Button? key = null;
        _game.Until(() =>
        {
            if (Game.SceneController.IsBusy) return false;
            var popup = Game.PopupManager.GetTopPopup();
            if (popup is UserLevelupPopup) _game.Tap(KeyOf(popup.GameObject, "_btnCancel")!);
            else if (popup is IngameResultPopup && KeyOf(popup.GameObject, "_btnLockplne") != null) return false;
            else if (popup != null && popup.GetId() == id) key = KeyOf(popup.GameObject, name);
            else if (popup == null && id == PopupId.None) key = KeyOf(Game.SceneController.GetCurScene()!.GetPageView()!.GameObject, name);
            return key != null;
        });
        return key!;
    }

    private static Button? KeyOf(GameObject part, string name)
    {
        var keys = new List<Button>();
        part.GetAllInChildren(keys);
        return keys.Find(key => key.GameObject.Name.Split(' ').Contains(name) && key.GameObject.ActiveInHierarchy);
    }

    /// <summary>Waits for the next battle and fights it to its end.</summary>
    private IngameStageManager Fight()
    {
        _game.Until(() =>
        {
            // Whoever goes without a helper is asked whether that is meant.
            var question = Game.PopupManager.GetTopPopup();
            if (question != null && question.GetId() == PopupId.CommonMessageCheckBox) _game.Tap(KeyOf(question.GameObject, "_btnConfirm")!);
            return Fighter.Battle != null;
        });
        var battle = Fighter.Battle!;
        _game.Until(() =>
        {
            _fighter.Move(battle);
            return battle.Ended;
        });
        return battle;
    }

    private void Prepare(int stage)
    {
        var heroes = SignedInGame.Data.Hero;
        var troop = heroes.GetHighestPowers(5).Powers.Keys.Select(slot => heroes.GetHeroInventoryUnit(slot)!).ToList();
        var deck = new Deck { HeroIds = troop.ConvertAll(hero => hero.Id) };
        SignedInGame.Data.Campaign.CurrentDeck = new DeckUpdateRequest { Deck = deck, HeroMetaIds = troop.ConvertAll(hero => hero.UnitMetaId) };
        SignedInGame.Data.GameMode.SetGameMode(GameMode.Campaign);
        _game.Ask<StagePrepareResponse>(done => Game.NetworkHandler.Campaign.PrepareStageAsync(
            deck, SignedInGame.Data.Campaign.CurrentDeck.HeroMetaIds, stage, NetworkHandler.TransactionId, done));
    }
}
