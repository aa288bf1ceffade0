namespace Game.Services.Delivery;

/// <summary>Whether this build may still play. What was once found out holds until the program ends.</summary>
public sealed class BuildInfo
{
    /// <summary>This build's own version, once it was compared.</summary>
    public Version Version { get; private set; } = new();

    /// <summary>False once an update is due.</summary>
    public bool EnablePlay { get; private set; } = true;

    /// <summary>True once an update is on offer.</summary>
    public bool WeakEnablePlay { get; private set; }

    /// <param name="own">This build's version, such as "1.10.0". It is compared number by number.</param>
    /// <param name="version">Older builds must be updated.</param>
    /// <param name="minVersion">Older builds should be updated.</param>
    /// <exception cref="FormatException">One of them is no version.</exception>
    public void SettingVersionCheck(string own, string version, string minVersion)
    {
        (Version, var forced, var offered) = (Parse(own), Parse(version), Parse(minVersion));
        WeakEnablePlay |= Version < offered;
        EnablePlay &= Version >= forced;
    }

    private static Version Parse(string text) => Version.TryParse(text, out var version) ? version : throw new FormatException($"'{text}' is no version such as 1.2.3.");
}
