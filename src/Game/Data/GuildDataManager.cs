namespace Game.Data;

/// <summary>The guild, its members and its battles.</summary>
public sealed partial class GuildDataManager
{
}
