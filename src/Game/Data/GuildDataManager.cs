using QvApiModels.Guild;

namespace Game.Data;

/// <summary>The guild, its members and its battles.</summary>
public sealed partial class GuildDataManager
{
    /// <summary>The members and those who want to join.</summary>
    public GuildUsers? GuildUsers { get; private set; }

    /// <summary>Forgets a wish to join.</summary>
    public void UpdateUserJoinings(long joinId) => GuildUsers?.Joinings?.RemoveAll(joining => joining.JoinId == joinId);
}
