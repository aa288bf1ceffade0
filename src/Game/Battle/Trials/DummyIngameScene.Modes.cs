using Game.Requests;
using Game.Shell;
using QvApiModels.InGameVerifier;
using QvSdk;

namespace Game.Battle.Trials;

/// <content>How the end of a battle is reported. Whatever the server says to it, the town comes next.</content>
public sealed partial class DummyIngameScene
{
    private static void GoToLobby() => GameService.Instance.SceneController.OpenScene(SceneId.Lobby);

    private static bool Owns(List<int>? heroes) => NetworkUtil.CreateApiValidate(heroes, DataManager.Hero.GetHeroInventoryUnitMetaId);

    private abstract class GameMode
    {
        public abstract void ClearStageAsync();

        public abstract void FailStageAsync();
    }

    private sealed class CampaignMode : GameMode
    {
        public override void ClearStageAsync()
        {
            var campaign = DataManager.Campaign;
            if (!Owns(campaign.CurrentDeck?.HeroMetaIds)) return;
            int stageId = campaign.ClearedStage?.NextStageId ?? campaign.CurrentStageId;
            SceneBase.NetworkHandler.Campaign.ClearStageAsync(campaign.CurrentDeck?.Deck, stageId, NetworkHandler.TransactionId, answer =>
            {
                if (answer.CurrentClearedStage is { } cleared) campaign.UpdateCampaignStage(cleared);
                GoToLobby();
            }, GoToLobby);
        }

        public override void FailStageAsync()
        {
            var campaign = DataManager.Campaign;
            SceneBase.NetworkHandler.Campaign.FailStageAsync(campaign.CurrentDeck?.Deck, campaign.CurrentStageId, NetworkHandler.TransactionId, static _ => GoToLobby(), GoToLobby);
        }
    }

    private sealed class ChallengeTowerMode : GameMode
    {
        public override void ClearStageAsync()
        {
            var tower = DataManager.ChallengeTower;
            if (!Owns(tower.CurrentDeck?.HeroMetaIds)) return;
            SceneBase.NetworkHandler.ChallengeTower.UpdateClearAsync(
                tower.CurrentDeck?.Deck, tower.CurrentPlayingStageId, new InGameVerificationLog(), NetworkHandler.TransactionId, static _ => GoToLobby(), GoToLobby);
        }

        public override void FailStageAsync()
        {
            var tower = DataManager.ChallengeTower;
            SceneBase.NetworkHandler.ChallengeTower.FailAsync(
                tower.CurrentDeck?.Deck, tower.CurrentPlayingStageId, new InGameVerificationLog(), static _ => GoToLobby(), GoToLobby);
        }
    }
}
