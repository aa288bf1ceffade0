using Game.Shell;
using Game.Showings.Interface;
using QvApiModels.Campaign;
using QvApiModels.Hero;
using QvEngine;
using QvMetaTable.Defines;

namespace Game.Showings;

/// <summary>The battles of the road in a row, without a server: a troop of five colours, strong enough for its stage.</summary>
internal static class BattleStage
{
    private const int FirstStage = 2000001;
    private const int Level = 10;

    public static void Open()
    {
        InterfaceStage.Show(Prepare);
        var scenes = GameService.Instance.SceneController;
        scenes.OpenScene(SceneId.Ingame);
        while (scenes.IsBusy) FrameLoop.Step();
    }

    private static void Prepare(GameService game)
    {
        var heroes = game.MetaTableManager.UnitRepository.GetValues()
            .Where(static hero => hero.ColorType is >= ColorType.Red and <= ColorType.Purple)
            .DistinctBy(static hero => hero.ColorType)
            .Select(static (hero, i) => new HeroInventoryUnitWithCostume
            {
                Id = i + 1,
                UnitMetaId = hero.Id,
                Level = Level,
                SkillLevels = [1, 1, 1],
                EquipLevels = [0, 0, 0],
                PassiveSkillIds = [0, 0, 0],
            }).ToList();
        game.DataManager.Hero.OnInitialize();
        game.DataManager.Hero.SetResponse(new ListWithCostumeResponse { Heroes = heroes });
        game.DataManager.Campaign.CurrentDeck = new DeckUpdateRequest { Deck = new Deck { HeroIds = heroes.ConvertAll(static hero => hero.Id) } };
        game.DataManager.Campaign.CampaignData = game.MetaTableManager.CampaignRepository.Get(FirstStage);
        game.DataManager.GameMode.SetGameMode(GameMode.Campaign);
    }
}
