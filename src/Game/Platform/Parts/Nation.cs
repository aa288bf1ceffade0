using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Text.Json;
using Game.Platform.Bridge;
using Game.Services.Delivery;
using Game.Services.Texts;
using QvEngine;
using static Game.Platform.PlatformService;

namespace Game.Platform.Parts;

/// <summary>Where the player is at home, which decides on the server and on some rules.</summary>
internal sealed class Nation(PlatformService platform) : PlatformPart(platform)
{
    private const string UsualNation = "US";

    private string _nationCode = "";

    /// <summary>The device's address on the internet, once it was asked for.</summary>
    public string ip { get; private set; } = "";

    /// <summary>The player's country as the platform knows it. One that the game has no rules for counts as the US.</summary>
    public string NationCode
    {
        get => Host.KnowsNation(_nationCode) ? _nationCode : UsualNation;
        set => _nationCode = value;
    }

    /// <summary>The country whose pages are shown: it follows the language.</summary>
    public string GetNationCode() => Languages.Of(Host.Language).Country;

    public string GetLocalCode() => Languages.Of(Host.Language).Local;

    /// <summary>Asks for the country of the device's address. The answer comes later.</summary>
    public async Task InitiaizeNationCode()
    {
        await GetExternalIPAddress();
        GeoIPRequest(ip);
    }

    public bool GeoIPRequest(string ip)
    {
        Log.Info($"ZL::GEO IP Check Region{ip}");
        string address = JSON.ToJson(new Dictionary<string, string> { ["ip"] = ip });
        Bridge.Request("/geoip/country/code/info", address, "GET", false, "", new ZLEventHandler(msg =>
        {
            Say($"GEO IP Request succ:{msg}");
            _nationCode = Read<NationCodeValue>(msg).value;
        }, static msg => Say($"GEO IP Request fail:{msg}")));
        return true;
    }

    /// <summary>A failure leaves the address as it was.</summary>
    public async Task GetExternalIPAddress()
    {
        if (ZorlaPlusSettings.Hosts.IpLookup is not { Length: > 0 } host) return;
        try
        {
            ip = Read<IPInfo>(await Downloads.Http.GetStringAsync($"https://{host}/json", Platform.Lifetime)).ip;
        }
        catch (Exception fault) when (fault is HttpRequestException or OperationCanceledException or JsonException)
        {
            Log.Error($"The device's address is unknown: {fault.Message}");
        }
    }

    public string GetLocalIPAddress()
    {
        var address = Array.Find(Dns.GetHostAddresses(Dns.GetHostName()), static address => address.AddressFamily == AddressFamily.InterNetwork);
        if (address is null) Log.Error("No network adapters with an IPv4 address in the system!");
        return address?.ToString() ?? "";
    }

    /// <summary>The address of the last network interface that has one of this kind.</summary>
    public string GetIP(ADDRESSFAM family)
    {
        if (family == ADDRESSFAM.IPv6 && !Socket.OSSupportsIPv6) return "";
        var kind = family == ADDRESSFAM.IPv6 ? AddressFamily.InterNetworkV6 : AddressFamily.InterNetwork;
        return NetworkInterface.GetAllNetworkInterfaces()
            .Select(card => card.GetIPProperties().UnicastAddresses.FirstOrDefault(address => address.Address.AddressFamily == kind)?.Address.ToString())
            .LastOrDefault(static address => address is not null) ?? "";
    }
}
