using Game.Battle.Flow;
using Game.Requests;
using Game.Shell;
using QvApiModels.Campaign;
using QvMetaTable.Defines;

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
        Game.GameObject.KeepAcrossScenes();
        Game.SceneController.OpenScene(SceneId.Ingame);
        var battle = Fight();
        Assert.False(battle.Failed);
        _game.Until(() => Game.SceneController.GetCurScene()?.GetId() == SceneId.Lobby && !Game.SceneController.IsBusy);
        Assert.Equal((FirstStage + 1, FirstStage + 2), (SignedInGame.Data.Campaign.ClearedStage!.StageId, SignedInGame.Data.Campaign.CurrentStageId));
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

    /// <summary>Waits for the next battle and fights it to its end.</summary>
    private IngameStageManager Fight()
    {
        _game.Until(static () => Fighter.Battle != null);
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
