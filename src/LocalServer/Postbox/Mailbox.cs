using LocalServer.Inventory;
using QvMetaTable.Tables;

namespace LocalServer.Postbox;

/// <summary>Where features send a player what is not handed over in an answer.</summary>
internal sealed class Mailbox(Player player)
{
    private const int UsualHours = 30 * 24;

    /// <summary>Sends a row of mail_data with its own reward, if it has one, and these goods. Its <c>ExpireTime</c> is in hours.</summary>
    public void Send(int templateId, params IEnumerable<Goods> goods)
    {
        MailData template = player.Call.Tables.MailRepository.GetOrThrow(templateId);
        MailState state = player.State<MailState>();
        long now = player.Call.NowMs;
        state.Letters.Add(new MailState.Letter
        {
            Id = ++state.LastId,
            TemplateId = templateId,
            Goods = Goods.Sorted(player.Call.Tables, [.. Goods.OfReward(player.Call.Tables, template.RewardIndex), .. goods]),
            SentAt = now,
            UpdatedAt = now,
            ExpiresAt = ExpiryOf(template),
        });
    }

    public void SendUnlessEmpty(int templateId, List<Goods> goods)
    {
        if (goods.Count > 0) Send(templateId, goods);
    }

    /// <summary>For what comes many times a day: while a mail of this kind waits to be emptied, the goods go into that one.</summary>
    public void SendMore(int templateId, List<Goods> goods)
    {
        if (goods.Count == 0) return;
        if (Waiting(templateId) is not { } waiting)
        {
            Send(templateId, goods);
            return;
        }

        waiting.Goods = Goods.Sorted(player.Call.Tables, [.. waiting.Goods, .. goods]);
        (waiting.IsRead, waiting.UpdatedAt, waiting.ExpiresAt) = (false, player.Call.NowMs, ExpiryOf(player.Call.Tables.MailRepository.GetOrThrow(templateId)));
    }

    /// <summary>The mail of this kind that is still to be emptied.</summary>
    public MailState.Letter? Waiting(int templateId) =>
        player.State<MailState>().Letters.Find(letter => letter.TemplateId == templateId && letter.HoldsGoods && letter.ExpiresAt > player.Call.NowMs);

    public void SendReward(int templateId, int rewardId) => Send(templateId, Goods.OfReward(player.Call.Tables, rewardId));

    private long ExpiryOf(MailData template) => player.Call.NowMs + ((template.ExpireTime > 0 ? template.ExpireTime : UsualHours) * Calendar.Hour);
}
