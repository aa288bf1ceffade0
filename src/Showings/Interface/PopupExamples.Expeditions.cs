/*
 * Pairs the expedition popups with actions that bring them up on made-up data, run only when an
 * entry is invoked. The diary and the result share Return, which fills in one finished trip and
 * hands back its content, so those two entries differ just in their last call. The reward and
 * waiting entries open the expedition page themselves before showing anything.
 */
using Game.Features.Expeditions;
using Game.Services;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvApiModels.Expedition;

namespace Showings.Interface;

/// <content>What a party tells when it is home again.</content>
public static partial class PopupExamples
{
    private static Dictionary<PopupId, Action<PopupManager>> Expeditions() => new()
    {
        [PopupId.ExpeditionDiary] = static _ => Return().OnStartContent(),
        [PopupId.ExpeditionResult] = static _ => PageExamples.Finish(Return().OnResult()),
        [PopupId.ExpeditionRewardConfirm] = static _ =>
        {
            PageExamples.OpenBelow(PageId.Expedition);
            ExpeditionContent.OnRewardInfoPopup(GameService.Instance.MetaTableManager.ExpeditionRepository.GetValues()[4].ExpeditionRewardId);
        },
        [PopupId.ExpeditionSkipWaiting] = static _ =>
        {
            PageExamples.OpenBelow(PageId.Expedition);
            var hurry = ContentBase.OfScene<ExpeditionSkipWaitingContent>();
            // Counted from the present moment, so the same time is left whenever the example is
            // opened; it goes in before OnStartContent.
            hurry.SetData(Util.GetCurrentTimeStamp() + 8045, null);
            hurry.OnStartContent();
        },
    };

    private static ExpeditionDiaryContent Return()
    {
        PageExamples.OpenBelow(PageId.Expedition);
        // Seven rewards whose ids run round four values: i = 5 gives id 9100001 and amount 150.
        // ToList builds them once, so both lists of the result view hold the same objects.
        var finds = Enumerable.Range(0, 7).Select(static i => new ExpeditionReward { Type = TransactionItemType.Currency, RewardId = 9100000 + (i % 4), RewardAmount = 25 * (i + 1) }).ToList();
        var diary = ContentBase.OfScene<ExpeditionDiaryContent>();
        diary.SetData(
            GameService.Instance.MetaTableManager.ExpeditionRepository.GetValues()[8].Id,
            new ExpeditionDiary { DiaryMetaIds = [1, 5, 3, 10, 20, 17], HeroMetaIds = [1003, 1004, 1005, 1006], Helpers = [1], BonusPointSum = 110, BonusPointRate = 0.73, BonusPointApplyRate = 0.5 },
            new ExpeditionResultView { ExpeditionRewards = finds, RewardItems = finds, BonusConditionSuccessCnt = 4, BonusConditionCnt = 5 },
            null);
        return diary;
    }
}
