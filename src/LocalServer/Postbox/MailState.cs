using LocalServer.Inventory;

namespace LocalServer.Postbox;

/// <summary>A player's mails, the oldest first.</summary>
internal sealed class MailState
{
    public long LastId { get; set; }

    /// <summary>The last day on which the player looked in.</summary>
    public int OpenedDay { get; set; }

    public List<Letter> Letters { get; set; } = [];

    /// <summary>One mail. Its texts are those of its template, so that it is read in the player's language.</summary>
    internal sealed class Letter
    {
        public long Id { get; set; }

        public int TemplateId { get; set; }

        public List<Goods> Goods { get; set; } = [];

        public bool IsRead { get; set; }

        public bool IsReceived { get; set; }

        public long SentAt { get; set; }

        public long UpdatedAt { get; set; }

        public long ExpiresAt { get; set; }

        public bool HoldsGoods => Goods.Count > 0 && !IsReceived;
    }
}
