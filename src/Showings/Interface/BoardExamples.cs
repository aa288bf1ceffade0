/*
 * Maps names to actions that put made-up server data into a popup and open it through the popup
 * manager. The notices are stored in the notice manager before their popup opens, while the
 * channel and gift entries hand their data to the popup inside the open callback. Each callback
 * casts the popup, so the id and the class must belong together.
 */
using Game.Features.Chat;
using Game.Features.Notices;
using Game.Features.Tavern;
using Game.Services;
using Game.Shell;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.Chat;
using QvApiModels.Chat.Enums;
using QvApiModels.Notice;
using QvApiModels.Tavern.Enums;

namespace Showings.Interface;

/// <summary>Popups that a server fills, with what it would say.</summary>
internal static class BoardExamples
{
    /// <summary>
    /// Channel 2 takes the id of the player's current local channel, the others their own number.
    /// Congestion comes out as 2, 1, 0, 0, 1 for channels 0 to 4, and after that is 1 only for
    /// channel 9.
    /// </summary>
    public static IReadOnlyDictionary<string, Action<GameService>> All { get; } = new Dictionary<string, Action<GameService>>
    {
        ["Channels"] = static game => game.PopupManager.OpenPopup(PopupId.ChatChannellist, static popup => ((LanguageChannelListPopup)popup).Show(
            [.. Enum.GetValues<LocalChannelCode>()],
            [.. Enumerable.Range(0, 12).Select(static i => new Responses.LocalChannel
            {
                ChannelNumber = i,
                ChannelId = i == 2 ? GameService.Instance.ChatManager.ResLocalChannel.ChannelId : $"{i}",
                Congestion = (Congestion)(i < 2 ? 2 - i : i % 5 / 4),
            })])),
        ["Notices"] = static game =>
        {
            game.DataManager.Notice.SetTypeNotices(new TypeNoticeResponse
            {
                Event = [News(1, "The Parade is coming to town", NoticeType.Event), News(2, "Twice the gold on Sunday", NoticeType.Event)],
                System = [News(3, "The clock tower is being oiled", NoticeType.System), News(4, "What is new in version 1.4", NoticeType.System)],
            });
            game.PopupManager.OpenPopup(PopupId.NoticeV2, static popup =>
            {
                var board = (NoticeV2Popup)popup;
                board.SetData();
                board.UpdateView();
            });
        },
        ["LegendGift"] = static game =>
        {
            PageExamples.OpenBelow(PageId.TavernLegendGacha);
            // The range 2..3 holds one entry, the third, to go with the single grade; [0] then
            // picks the first reward made from it.
            game.PopupManager.OpenPopup(PopupId.TavernGachaStepSingleItem, static popup =>
                ((TavernGachaStepSingleItem)popup).SetData(TavernReward.OfLegends(PopupExamples.Spoils[2..3], [LegendGachaGrade.Unique])[0]));
        },
    };

    /// <summary>
    /// The id doubles as the order, so ids must rise in the order wanted. The end lies 500,000,000
    /// ms, about 5.8 days, after the start.
    /// </summary>
    private static TypeNotice News(int id, string title, NoticeType type) => new()
    {
        Id = id,
        Type = type,
        TitleText = title,
        Order = id,
        Contents = [new ContentsData { Type = ContentsType.Text, Data = "It squeaked so loudly at noon that nobody could count the strokes." }],
        StartAt = Util.GetCurrentTimeStampMilliseconds(),
        EndAt = Util.GetCurrentTimeStampMilliseconds() + 500_000_000,
    };
}
