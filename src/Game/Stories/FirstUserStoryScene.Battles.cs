using Game.Requests;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using QvApiModels.Campaign;
using QvApiModels.ErrorCodes;
using QvApiModels.Hero;
using QvEngine.Platform;
using QvMetaTable.Defines;
using QvSdk;

namespace Game.Stories;

/// <content>The battles to which the first story leads.</content>
public sealed partial class FirstUserStoryScene
{
    private const int BattleStage1Id = 2210000, BattleStage2Id = 2210001, HeroMetaId = 1000, HeroLevel = 1, FirstChapter = 1;

    private PictureHold? _pictureBefore;

    private static void StartPrologueBattle(int stageId)
    {
        DataManager.GameMode.SetGameMode(GameMode.Prologue);
        DataManager.PrologueBattle.StageData = MetaTableManager.TutorialStageRepository.Get(stageId);
        DataManager.PrologueBattle.Heros =
        [
            new HeroInventoryUnitWithCostume
            {
                Id = 1,
                UnitMetaId = HeroMetaId,
                Level = HeroLevel,
                PromoteCount = 1,
                // His skill is explained in the second battle, and would only be in the way in the first.
                SkillLevels = stageId == BattleStage2Id ? [1] : [],
                EquipLevels = [],
                CostumeMetaId = MetaTableManager.UnitRepository.Get(HeroMetaId)?.NormalCostumeId ?? 0,
            },
        ];
        Game.SceneController.OpenScene(SceneId.Ingame);
    }

    /// <summary>The first battle of which the server knows. Where it has no troop for it, the player can ask again.</summary>
    private void StartFirstStage()
    {
        // A quick answer shows nothing of the scene, which is left at once.
        _pictureBefore = PictureHold.Begin();
        NetworkHandler.Hero.ListAsyncUntilHeroListNotEmpty(_ => NetworkHandler.Campaign.DecksAsync(
            decks =>
            {
                if (decks.Decks is not { Count: > 0 }) OfferRetry();
                else PrepareFirstStage(decks, decks.Decks[0]);
            },
            _ => OfferRetry()));
    }

    private void OfferRetry()
    {
        string message = LocalText.GetString(UIUtils.GetErrorCodeString((int)QvErrorCode.ECC_CAMPAIGN_INVALID_DECK));
        PopupManager.OpenRetryPopup(message, StartFirstStage, Game.Restart);
    }

    private void PrepareFirstStage(DecksResponse decks, Deck first)
    {
        var (campaign, heroes) = (DataManager.Campaign, DataManager.Hero);
        campaign.UsedDecksResponse = decks;
        campaign.CurrentDeck = new DeckUpdateRequest
        {
            Deck = new Deck { Name = first.Name, HeroIds = first.HeroIds, HelperId = first.HelperId },
            HeroMetaIds = [.. (first.HeroIds ?? []).Select(heroes.GetHeroInventoryUnit).OfType<HeroInventoryUnit>().Select(static hero => hero.UnitMetaId)],
        };
        if (MetaTableManager.CampaignRepository.GetCampaignDatas(FirstChapter).FirstOrDefault() is { } stage)
            campaign.UpdateCampaignStage(campaign.ClearedStage ?? new Stage { StageNum = stage.StageNum, NextStageId = stage.Id });
        if (!NetworkUtil.CreateApiValidate(campaign.CurrentDeck.HeroMetaIds, heroes.GetHeroInventoryUnitMetaId))
        {
            OfferRetry();
            return;
        }

        // Behind a refusal there is no page to go back to.
        NetworkHandler.Campaign.PrepareStageAsync(
            campaign.CurrentDeck.Deck, campaign.CurrentDeck.HeroMetaIds, campaign.ClearedStage!.NextStageId, NetworkHandler.TransactionId,
            _ => OpenFirstStage(), asksToResend: true);
    }

    private void OpenFirstStage()
    {
        _pictureBefore?.Dispose();
        var mode = DataManager.GameMode;
        mode.SetGameMode(GameMode.Campaign);
        mode.SetCurrencyInfo();

        // The story hides whatever the server has to say, so it begins only now that nothing can keep the battle back.
        if (DataManager.PrologueBattle.CurrentStageId == BattleStage2Id) PlayBeforeBattle(Story5, EnterBattle);
        else EnterBattle();

        static void EnterBattle() => Game.SceneController.OpenScene(SceneId.Ingame);
    }
}
