/*
 * Turns each mail template in the meta tables into one letter and hands the whole list to the
 * inbox, with the letter's state worked out from its position.
 */
using Game.Shell;
using QvApiModels.Common;
using QvApiModels.Postbox.Private;

namespace Showings.Interface;

/// <content>A letter of each kind.</content>
internal static partial class ExamplePlayer
{
    /// <summary>
    /// Letter 2 holds two gifts, from the eleventh displayable item on, and expires in 21 hours. A
    /// received letter is also read, since multiples of 6 are multiples of 3.
    /// </summary>
    private static void FillPostbox(GameService game) =>
        game.DataManager.Inbox.SetInboxList([.. game.MetaTableManager.MailRepository.GetValues().Select(static (mail, i) => Letter(mail.TemplateId, i))]);

    /// <summary>Every third is read, and the gifts grow in number from none to seven.</summary>
    private static PostboxItem Letter(int templateId, int i) => new()
    {
        PostId = i + 1,
        Message = $$"""{"templateId":{{templateId}},"message":""}""",
        AlreadyRead = i % 3 == 0,
        AlreadyReceived = i % 6 == 0,
        ExpiresAt = DateTime.UtcNow.AddHours(1 + (i * i * 5)),
        Rewards = [.. GameService.Instance.MetaTableManager.ItemRepository.ItemDatas.Where(static item => item.IsDisplayInventory).Skip(i * 5).Take(i % 8)
            .Select(static item => new RewardItem { Type = TransactionItemType.Item, MetaId = item.Id, Amount = 5 })],
    };
}
