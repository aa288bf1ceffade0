using Game.Battle.Trials;
using Game.Requests;
using Game.Shell;
using QvApiModels.Campaign;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Play.Tests.Data;

/// <summary>The developers' stand-in for a battle, against a real server.</summary>
[Collection(nameof(SignedInGame))]
public sealed class DummyBattleTest : IDisposable
{
    private const int FirstStage = 2000001;

    private readonly SignedInGame _game = new();

    private static GameService Game => GameService.Instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_stage_reported_as_won_is_won_and_the_town_follows()
    {
        _game.Arrive();
        _game.Win(FirstStage);
        SignedInGame.Data.Campaign.UpdateCampaignStage(_game.Ask<StageResponse>(Game.NetworkHandler.Campaign.GetCurrentClearedStageAsync).CurrentClearedStage!);
        var heroes = SignedInGame.Data.Hero.GetHeroInventoryUnits().Take(5).ToList();
        var deck = new Deck { HeroIds = heroes.ConvertAll(hero => hero.Id) };
        SignedInGame.Data.Campaign.CurrentDeck = new DeckUpdateRequest { Deck = deck, HeroMetaIds = heroes.ConvertAll(hero => hero.UnitMetaId) };
        _game.Ask<StagePrepareResponse>(done => Game.NetworkHandler.Campaign.PrepareStageAsync(
            deck, SignedInGame.Data.Campaign.CurrentDeck.HeroMetaIds, FirstStage + 1, NetworkHandler.TransactionId, done));

        _game.Clock.Pass(TimeSpan.FromMinutes(1));
        Open(GameMode.Campaign).Clear();
        _game.Until(() => SignedInGame.Data.Campaign.ClearedStage!.StageId == FirstStage + 1);
        _game.Until(() => Game.SceneController.GetCurScene()?.GetId() == SceneId.Lobby && !Game.SceneController.IsBusy);
    }

    [Fact]
    public void A_mode_without_a_battle_says_so()
    {
        _game.Arrive();
        var scene = Open(GameMode.Sky_Island);
        Assert.False(scene.HasReport);
        Assert.Contains("This mode has no battle to report yet.", Texts(scene));
        scene.Clear();
        Assert.Same(scene, Game.SceneController.GetCurScene());
    }

    private static DummyIngameScene Open(GameMode mode)
    {
        Game.GameObject.KeepAcrossScenes();
        SignedInGame.Data.GameMode.SetGameMode(mode);
        var scene = LayoutLibrary.Load("Scenes/DummyIngameScene").Create<DummyIngameScene>();
        scene.OnInitialize();
        Game.SceneController.OnInitialize(scene);
        return scene;
    }

    private static List<string> Texts(DummyIngameScene scene)
    {
        var texts = new List<Text>();
        scene.GameObject.GetAllInChildren(texts);
        return [.. texts.Where(text => text.GameObject.ActiveInHierarchy).Select(text => text.Value)];
    }
}
