using QvApiModels.Event.Enums;

namespace QvApiModels.Event;

/// <summary>Holds the event service's requests.</summary>
public static class Request
{
    /// <summary>The body of POST /event/.</summary>
    public sealed class EventRequest
    {
        public List<int>? MetaId { get; set; }
    }

    /// <summary>The body of POST /event/{0}/reward.</summary>
    public sealed class ReceiveEventRewardRequest : ITransactional
    {
        [Required] public string? TransactionId { get; set; }
        [Required] public EventType EventType { get; set; }
        [Required] public int GroupNum { get; set; }
        [Required] public List<int>? MetaId { get; set; }
    }

    /// <summary>The body of POST /event/season-pass/reward.</summary>
    public sealed class ReceiveEventSeasonPassRewardRequest : ITransactional
    {
        [Required] public string? TransactionId { get; set; }
        [Required] public int GroupNum { get; set; }
        [Required] public List<int>? MetaId { get; set; }
    }

    /// <summary>The body of POST /event/season-pass/unlock.</summary>
    public sealed class EventSeasonPassNextStepUnlockRequest : ITransactional
    {
        [Required] public string? TransactionId { get; set; }
        [Required] public int GroupNum { get; set; }
    }

    /// <summary>The body of POST /event/trade/.</summary>
    public sealed class EventTradeShopPurchaseRequest : ITransactional
    {
        [Required] public string? TransactionId { get; set; }
        [Required] public int GroupNum { get; set; }
        [Required] public int MetaId { get; set; }
    }

    /// <summary>The body of POST /event/check-point.</summary>
    public sealed class EventCheckPointRequest
    {
        [Required] public EventType EventType { get; set; }
        [Required] public int GroupNum { get; set; }
    }
}
