namespace Game.Platform;

/// <content>The answers of the store, field by field as the platform writes them. Receipts and tokens in them are secrets.</content>
public sealed partial class PlatformService
{
    /// <summary>Where a price comes from.</summary>
    public enum GetPriceType
    {
        Normal,
        Cache,
    }

    /// <summary>The prices as far as they are known.</summary>
    public sealed class GetPriceLocalizationCallback
    {
        public long response_code { get; set; }
        public GetPriceLocalizationValue value { get; } = new();
    }

    public sealed class GetPriceLocalizationValue
    {
        public string price_currency_symbol { get; set; } = "";
        public string price_currency_code { get; set; } = "";
        public string store_nation { get; set; } = "";

        /// <summary>By product, in millionths of the currency.</summary>
        public Dictionary<string, string> price { get; } = [];
        public Dictionary<string, string> price_old { get; } = [];
    }

    public sealed class PurchaseSuccessCallback
    {
        public PurchaseSuccessValue value { get; init; } = new();
        public int response_code { get; init; }
    }

    public sealed class PurchaseSuccessValue
    {
        public string pay_id { get; init; } = "";
        public string store_product_id { get; init; } = "";
        public string transaction_id { get; init; } = "";
        public long purchased_time { get; init; }
        public bool is_already_purchased { get; init; }
        public string purchase_token { get; init; } = "";
        public string user_payload { get; init; } = "";
        public string transaction_type { get; init; } = "";
        public string restore_count { get; init; } = "";
        public string store_product_type { get; init; } = "";
        public string developer_payload { get; init; } = "";
    }

    public sealed class RetryUnfinishedPurchaseCallback
    {
        public int response_code { get; init; }
        public List<RetryUnfinishedPurchaseValue> value { get; init; } = [];
    }

    public sealed class RetryUnfinishedPurchaseValue
    {
        public string transaction_id { get; init; } = "";
        public bool is_already_purchased { get; init; }
        public long purchased_time { get; init; }
        public string store_product_type { get; init; } = "";
        public string store_product_id { get; init; } = "";
        public string purchase_token { get; init; } = "";
        public string user_payload { get; init; } = "";
        public string google_purchase_token { get; init; } = "";
        public bool is_token_finish { get; init; }
        public string error_code { get; init; } = "";
        public string wrong_member { get; init; } = "";
        public string pay_id { get; init; } = "";
    }
}
