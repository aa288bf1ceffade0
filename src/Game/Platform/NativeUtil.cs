using System.Net.NetworkInformation;
using Game.Services.Network;
using QvEngine.Storage;

namespace Game.Platform;

/// <summary>What the game asks the device.</summary>
public sealed class NativeUtil
{
    private const string DeviceIdKey = "DEVICE_ID";

    private static readonly string[] LocaleVariables = ["LC_ALL", "LC_MESSAGES", "LANG"];

    private NativeUtil()
    {
    }

    public static NativeUtil Instance { get; } = new();

    /// <summary>The country that the device is set to, of two letters.</summary>
    public static string Nation => Instance.GetLocale().Split('_') is [_, { Length: 2 } nation] ? nation : "US";

    /// <summary>The device's language and country, such as "ko_KR", or nothing when it names none.</summary>
    public string GetLanguage()
    {
        string locale = LocaleVariables.Select(Environment.GetEnvironmentVariable).FirstOrDefault(static value => !string.IsNullOrEmpty(value)) ?? "";
        locale = locale.Split('.', '@')[0];
        return locale is "C" or "POSIX" ? "" : locale;
    }

    public string GetLocale() => GetLanguage();

    /// <summary>Whether the game can reach its server, as far as the device knows.</summary>
    public bool IsOnline() => ServerLink.IsInside || NetworkInterface.GetIsNetworkAvailable();

    /// <summary>Computers pay no network by the megabyte, as far as they can tell.</summary>
    public bool IsConnectedMobile() => false;

    public bool IsConnectedWifi() => IsOnline();

    /// <summary>Tells this device from others. It is made up at the first start, and says nothing about the player.</summary>
    public string GetDeviceId()
    {
        if (Preferences.GetString(DeviceIdKey) == "") Preferences.SetString(DeviceIdKey, Guid.NewGuid().ToString("N"));
        return Preferences.GetString(DeviceIdKey);
    }

    /// <summary>The bytes that are free where the player's files are.</summary>
    public long GetUsableDiskSpace() => new DriveInfo(Directory.CreateDirectory(PlayerFiles.Folder).FullName).AvailableFreeSpace;
}
