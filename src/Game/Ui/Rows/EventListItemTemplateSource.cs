using QvMetaTable.Defines;

namespace Game.Ui.Rows;

/// <summary>The views of events and their banners, by the kind of the event.</summary>
public sealed class EventListItemTemplateSource : ListItemTemplateSource<EventType>;
