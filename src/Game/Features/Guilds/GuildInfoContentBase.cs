using Game.Ui;

namespace Game.Features.Guilds;

/// <summary>Knows one guild and its members.</summary>
public abstract class GuildInfoContentBase : ContentBase
{
    public enum PopupOpenType
    {
        /// <summary>Only to look.</summary>
        Info,

        /// <summary>The player may want to join.</summary>
        Create,

        /// <summary>With what the guild has won in the ranking.</summary>
        Rank,
    }

    public InfoData? Data { get; protected set; }

    public PopupOpenType PopupType { get; protected set; }
}
