/*
 * Opens the popups of the town, the campaign and the player's name. Most of these belong to a
 * content object in the scene and not to the PopupManager, so an example fetches that object,
 * gives it its data and then starts it. The data has to come first, because starting is what shows
 * it.
 */
using Game.Features.Account;
using Game.Features.Campaign;
using Game.Features.Notices;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Auth;
using QvApiModels.Common;
using QvApiModels.Member;
using QvApiModels.Notice;

namespace Showings.Interface;

/// <content>What opens in the town and on the road, and all about the player's name.</content>
public static partial class PopupExamples
{
    /// <summary>
    /// Handed to the name change popup together with the free diamonds' id, as the price in that
    /// currency.
    /// </summary>
    private const int NamePrice = 300;

    private static Dictionary<PopupId, Action<PopupManager>> Town() => new()
    {
        [PopupId.CampaignStageInfo] = static _ =>
        {
            var game = GameService.Instance;
            // The stage is not passed as an argument: it is left in the shared campaign data, here
            // the tenth row, before the content starts.
            game.DataManager.Campaign.CampaignData = game.MetaTableManager.CampaignRepository.GetValues()[9];
            ContentBase.OfScene<CampaignStageInfoContent>().OnStartContent();
        },
        [PopupId.EventBanner] = static _ => EventExamples.ShowPass(isBought: false),
        [PopupId.NoticeV2] = static popups =>
        {
            // The notices replace the server's answer and must be in the DataManager before the
            // board calls SetData.
            GameService.Instance.DataManager.Notice.SetTypeNotices(new TypeNoticeResponse
            {
                Event = [News(1, "The Parade is coming to town"), News(2, "Twice the gold on Sunday")],
                System = [News(3, "The clock tower is being oiled")],
            });
            popups.OpenPopup(PopupId.NoticeV2, static popup =>
            {
                // SetData comes before UpdateView, so that the view is drawn from the notices just
                // set.
                var board = (NoticeV2Popup)popup;
                board.SetData();
                board.UpdateView();
            });
        },
        [PopupId.CommonNicknameSetup] = static _ =>
        {
            // The type is set before the start, so that the content starts as a change of name.
            var naming = ContentBase.OfScene<NicknameSetupContent>();
            naming.SetNicknameType(NicknameType.Change);
            naming.OnStartContent();
        },
        [PopupId.UserNicknameChangeConfirm] = static _ =>
            ContentBase.OfScene<UserNicknameChangeConfirmContent>().SetData("Captain Juno", Game.Data.InventoryDataManager.FreeDiaId, NamePrice, static () => { }),
        [PopupId.UserAccountSelect] = static _ =>
        {
            var accounts = ContentBase.OfScene<AccountSelectContent>();
            // Two accounts that differ in each visible value: the first has level 42 in region 1,
            // the second 42 - 30 = 12 in region 2.
            accounts.OnInitialize(new LoginCharactersResponse
            {
                Users = [.. new[] { "Captain Juno", "Juno" }.Select(static (name, i) => new UserRegion { UserId = i + 1, Nickname = name, Level = 42 - (i * 30), Region = i + 1, ThumbnailMetaId = 1002 + i })],
            });
            accounts.OnStartContent();
        },
    };

    /// <summary>
    /// The id also gives the order, so News(1) stands before News(2). A notice runs from now for
    /// 500,000,000 milliseconds, a little under six days, and so is current whenever the example is
    /// opened.
    /// </summary>
    private static TypeNotice News(int id, string title) => new()
    {
        Id = id,
        TitleText = title,
        Order = id,
        Language = Region.Language.EN,
        Contents = [],
        StartAt = Game.Services.Util.GetCurrentTimeStampMilliseconds(),
        EndAt = Game.Services.Util.GetCurrentTimeStampMilliseconds() + 500_000_000,
    };
}
