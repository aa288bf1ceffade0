/*
 * Holds data only: the shapes into which answers of the platform are read, and small records for
 * results. The property names are the keys of the answers, so renaming one would leave it at its
 * starting value. Those values, empty text, zero or an empty object, stand for whatever an answer
 * leaves out.
 */
namespace Game.Platform;

/// <content>What the platform says about itself, its failures and the place of the player, field by field as it writes them.</content>
public sealed partial class PlatformService
{
    public sealed record ResCheckInspection(bool IsInspection, bool IsKillApp);

    public sealed class InspectionCallback
    {
        public InspectionValue value { get; init; } = new();
        public int response_code { get; init; }
    }

    public sealed class InspectionValue
    {
        public string kill_app { get; init; } = "";
        public string result_code { get; init; } = "";
        public string inspection { get; init; } = "";
    }

    public sealed class VeskFailCallback
    {
        /// <summary>
        /// Starts as an object because PlatformPart.Read returns a blank instance for text that is
        /// no JSON, and result_code can then still be reached.
        /// </summary>
        public VeskFailValue value { get; init; } = new();
        public int response_code { get; init; }
    }

    public sealed class VeskFailValue
    {
        public string result_code { get; init; } = "";
        public string result_msg { get; init; } = "";
        /// <summary>
        /// Unlike value above, this stays null until an answer brings it, so check it before
        /// reading the product.
        /// </summary>
        public VeskFailErrorParamsValue? error_params { get; init; }
    }

    public sealed class VeskFailErrorParamsValue
    {
        public int purchased_time { get; init; }
        public string store_product_id { get; init; } = "";
    }

    public sealed record ResCheckPublisherPolicy(bool IsSucceed);

    public sealed class NationCodeValue
    {
        public string value { get; init; } = "";
        public string path { get; init; } = "";
        public int response_code { get; init; }
    }

    public sealed class IPInfo
    {
        public string ip { get; init; } = "";
        public string city { get; init; } = "";
        public string country { get; init; } = "";
        public string loc { get; init; } = "";
        public string org { get; init; } = "";
        public string postal { get; init; } = "";
        public string timezone { get; init; } = "";
        public string readme { get; init; } = "";
    }
}
