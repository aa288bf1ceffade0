/*
 * Carries a mail's text together with a template id and a type that tells system messages from
 * those of an administrator.
 */
namespace QvApiModels.Postbox.Private;

/// <summary>Travels in <see cref="PostMessage"/>.</summary>
public sealed class MessageSchema
{
    public MessageType Type { get; set; }
    public int TemplateId { get; set; }
    public string? Message { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);

    /// <summary>Travels in <see cref="MessageSchema"/>.</summary>
    public enum MessageType
    {
        /// <summary>
        /// Being 0, this is the type of a message that sets none.
        /// </summary>
        System = 0,
        Admin = 1,
    }
}
