using System.Globalization;
using Game.Platform.Bridge;
using Game.Services.Texts;
using QvEngine;
using static Game.Platform.PlatformService;

namespace Game.Platform.Parts;

/// <summary>What becomes of a failure that the platform reports.</summary>
internal sealed class Failures(PlatformService platform) : PlatformPart(platform)
{
    /// <summary>What the player knows already, such as that they have cancelled.</summary>
    private static readonly string[] SilentResults = ["20010", "20021", "20000", "20051", "20059"];

    /// <summary>Reports a failure to the log, a failure of the store also as a crash report, and on request to the player.</summary>
    public void ProcessVeskError(VeskFailCallback data, bool forceShowPopup)
    {
        var value = data.value;
        // Somebody who thinks better of it has made no mistake.
        Action<string> log = data.response_code == (int)Constants.ResponseCode.USER_CANCEL ? Log.Info : Log.Error;
        log(string.Create(CultureInfo.InvariantCulture, $"ProcessVeskError response_code = {data.response_code}"));
        string text = LocalText.GetSystemString(value.result_msg);
        bool isKnown = text != "";

        // The platform's own words may hold braces, so the code is put in its place and nothing else is read.
        string message = (isKnown ? text : LocalText.GetSystemString("API_ERR_UNKNOWN")).Replace("{0}", value.result_code, StringComparison.Ordinal);
        if (isKnown && forceShowPopup && !SilentResults.Contains(value.result_code)) Host.ShowMessage(message);
        else log($"ProcessVeskError {message}");

        if (data.response_code != (int)Constants.ResponseCode.MARKET_FAIL) return;
        string report = string.Create(CultureInfo.InvariantCulture, $"response_code = {data.response_code}result_code = {value.result_code}result_msg = {value.result_msg}");
        if (value.error_params is { } bought)
            report += string.Create(CultureInfo.InvariantCulture, $"purchased_time = {bought.purchased_time}store_product_id = {bought.store_product_id}");
        Platform.CrashlyticsLogException(report);
    }
}
