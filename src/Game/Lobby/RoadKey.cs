using Game.Data;
using Game.Requests;
using Game.Shell;
using QvApiModels.Campaign;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Lobby;

/// <summary>Leads from the town into the next stage of the road, with the player's five strongest heroes.</summary>
public sealed class RoadKey : Component
{
    private const int TroopSize = 5;

    [Bind] private Button _btnRoad;

    private static DataManager Data => GameService.Instance.DataManager;

    protected override void OnStarted()
    {
        var stage = GameService.Instance.MetaTableManager.CampaignRepository.Get(Data.Campaign.CurrentStageId);
        GameObject.SetActive(stage != null);
        if (stage != null) _btnRoad.Text = $"{_btnRoad.Text} {stage.Chapter}-{stage.Stage}";
        _btnRoad.Clicked += OnClick_Road;
    }

    private static void OnClick_Road()
    {
        var troop = Data.Hero.GetHighestPowers(TroopSize).Powers.Keys.Select(static slot => Data.Hero.GetHeroInventoryUnit(slot)!).ToList();
        var deck = new Deck { HeroIds = troop.ConvertAll(static hero => hero.Id) };
        var units = troop.ConvertAll(static hero => hero.UnitMetaId);
        Data.Campaign.CurrentDeck = new DeckUpdateRequest { Deck = deck, HeroMetaIds = units };
        Data.GameMode.SetGameMode(GameMode.Campaign);
        GameService.Instance.NetworkHandler.Campaign.PrepareStageAsync(
            deck, units, Data.Campaign.CurrentStageId, NetworkHandler.TransactionId, static _ => GameService.Instance.SceneController.OpenScene(SceneId.Ingame));
    }
}
