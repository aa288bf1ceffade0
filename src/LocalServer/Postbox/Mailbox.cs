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
            ExpiresAt = now + ((template.ExpireTime > 0 ? template.ExpireTime : UsualHours) * Calendar.Hour),
        });
    }

    public void SendUnlessEmpty(int templateId, List<Goods> goods)
    {
        if (goods.Count > 0) Send(templateId, goods);
    }

    public void SendReward(int templateId, int rewardId) => Send(templateId, Goods.OfReward(player.Call.Tables, rewardId));
}
