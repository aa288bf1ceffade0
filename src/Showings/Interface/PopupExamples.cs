/*
 * Gathers the examples of all groups into one dictionary from popup id to the action that opens
 * it. The groups are joined in All, and WithPlainOnes then adds a simple opening for the ids that
 * no group has filled, provided they have a layout. This is done once, when the class is first
 * used, and merely stores actions; a popup opens when a caller runs its entry with a PopupManager.
 */
using Game.Features.Sponsors;
using Game.Platform.Sponsors;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Layouts;

namespace Showings.Interface;

/// <summary>A way to open each popup with data like the game's. One that needs none is opened as it stands, and has no line here.</summary>
public static partial class PopupExamples
{
    /// <summary>They do nothing without the screen that opens them.</summary>
    private static readonly PopupId[] PartsOfTheirScreens = [PopupId.IngameRepeatBattle];

    /// <summary>
    /// ToDictionary throws on a repeated key, so no two groups may name the same popup; a duplicate
    /// would make the whole class fail to initialise. Static initialisers run from top to bottom,
    /// so PartsOfTheirScreens must stay above this property: below it, the list would still be null
    /// when WithPlainOnes reads it.
    /// </summary>
    public static IReadOnlyDictionary<PopupId, Action<PopupManager>> All { get; } = WithPlainOnes(
        Messages()
            .Concat(Things())
            .Concat(Heroes())
            .Concat(Results())
            .Concat(Tavern())
            .Concat(Shops())
            .Concat(Tower())
            .Concat(Expeditions())
            .Concat(Parade())
            .Concat(Events())
            .Concat(FindWayExamples.Popups)
            .Concat(Guilds().Concat(Leagues()))
            .Concat(Market())
            .Concat(Town())
            .ToDictionary(static one => one.Key, static one => one.Value));

    private static Dictionary<PopupId, Action<PopupManager>> WithPlainOnes(Dictionary<PopupId, Action<PopupManager>> filled)
    {
        // Ids without a layout are left out, as there would be nothing to load. TryAdd keeps an
        // entry that a group has made: Cps, for one, is not replaced by a plain opening. The
        // exceptions apply to the plain openings alone and would not remove an entry from a group.
        foreach (PopupId id in Enum.GetValues<PopupId>().Where(static id => LayoutLibrary.Has(PopupManager.PathOf(id))).Except(PartsOfTheirScreens))
            filled.TryAdd(id, popups => popups.OpenPopup(id));
        return filled;
    }

    /// <summary>
    /// Fills in the name, the pay code and the comment; all else stays null or zero.
    /// </summary>
    private static ListCreatorData Creator(string name, string payCode, string comment) => new(name, null, null, null, payCode, null, comment, null, 0, 0, null, null);

    /// <summary>
    /// The times and texts are worked out when an entry runs. For CommonMessageTime this matters:
    /// its end is the current timestamp plus 9 at the moment of opening, and would be long past if
    /// it were taken when the dictionary is built.
    /// </summary>
    private static Dictionary<PopupId, Action<PopupManager>> Messages() => new()
    {
        [PopupId.Cps] = static _ =>
        {
            // Shared by the creator on show and the first one in the list, who also have the same
            // name and code, so that both places tell of one creator.
            const string Comment = "Slow films about quick puzzles. New ones every Friday, unless it rains.";
            var content = ContentBase.OfScene<CPSContent>();
            // Show returns something to be waited for, and Finish gets it before the creators are
            // set on the same content.
            PageExamples.Finish(content.Show(new CreatorInfo("TOADHOLE", null, Comment, "Toad in the Hole", null, null, "https://example.org")));
            content.SetCreators([Creator("Toad in the Hole", "TOADHOLE", Comment), Creator("Moonlight", "LUNA", "Every legend, drawn in chalk."), Creator("Two Left Feet", "FEET", "We lose, so that you need not.")]);
        },
        [PopupId.CpsSupportConfirm] = static _ => ContentBase.OfScene<CPSContent>().OpenAskSupportPopup("TOADHOLE"),
        [PopupId.CommonMessageSystemOnTop] = static popups => popups.OpenSystemPopupOnTop("Somebody else has signed in with this account.", null),
        [PopupId.CommonMessageConfirm] = static popups => popups.OpenMessagePopup("The tavern is being swept. Please come back in ten minutes."),
        [PopupId.CommonMessageConfirmCancel] = static popups =>
            popups.OpenMessagePopup_ConfirmCancel("Tidy the Postbox", "Throw away all the letters you have read?", null),
        [PopupId.CommonMessageSystemError] = static popups => popups.OpenSystemErrorPopup("The connection is flickering.\nPlease try again in a moment."),
        [PopupId.CommonMessageTime] = static popups => popups.OpenMessageTimePopup_Deed(
            "Stage Over", "The battle goes on by itself in a moment.", "Next battle in ", "Battle!", Game.Services.Util.GetCurrentTimeStamp() + 9, Stake.None, null),
        [PopupId.CommonMessageCheckBox] = static popups => popups.OpenMessageCheckBoxPopup(
            "Hero Draw", "Ten heroes are waiting at the door.\nLet them in?", "300 diamonds", "No", "Yes", "Don't ask again today"),
        [PopupId.CommonOneMessageCheckBox] = static popups => popups.OpenOneMessageCheckBoxPopup(
            "Last Helper", "No helper is coming along.\nStart anyway?", "Choose", "Start", "Don't ask again today"),
    };
}
